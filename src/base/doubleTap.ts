/** The second tap of a double tap comes within this time after the first one has shown its effect. */
export const DOUBLE_TAP_MS = 300;

/** How far apart the taps of a double tap are at most, in points. */
export const DOUBLE_TAP_REACH = 40;
