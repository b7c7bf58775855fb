/** The table, with its shadow: on every page of this lunch it stands here. */
import { lunchTable, lunchTableShadow } from '../things/tables.ts';

export const tableInRoom = [lunchTableShadow, { part: lunchTable, x: 156.6, y: 543.8, pin: [116.3, 134.3] }] as const;
