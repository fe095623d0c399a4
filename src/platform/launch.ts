/** Start options from the browser's address. On phones the launcher passes them to the root component. */
export const addressed: { storybookPage?: string; appScenario?: string } = {};

/** Phones run the entry module for a push too, without a screen, so the app starts when it is first drawn. */
export const isToStartAtOnce = false;
