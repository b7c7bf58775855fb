/** Pelko is green all over: where one limb lies on another, it has a dark edge. */
import { shade } from '../../cast/pelko/index.ts';
import { clip, type Cue } from '../../stage/index.ts';

/** The rim of an outline that is a little larger than the limb painted on it, seen only on what lies beneath. */
export const edge = (outline: string, beneath: string): Cue => ({ part: clip({ rows: [[shade, outline]] }), inside: beneath });
