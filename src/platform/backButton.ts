/** Phones tell the navigator themselves. */
export const followBackButton = (_navigation: unknown) => () => {};
