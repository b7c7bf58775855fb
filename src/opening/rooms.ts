/** All that the pages' own scripts may build on: it is there before they come. */
export * from '../bridge/index.ts';
export * from '../sound/index.ts';
export * from '../stage/index.ts';
export * from './index.ts';
