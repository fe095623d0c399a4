export const points = [1, 2, 3, 4, 5];

/** The colour of the points above the value. */
export const TRACK = '#EBE3D0';
