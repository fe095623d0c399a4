/** The points of every scale. */
export const points = [1, 2, 3, 4, 5];

/** What the value has not reached. */
export const TRACK = '#EBE3D0';
