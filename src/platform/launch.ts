/** Start options from the browser's address. On phones the launcher passes them to the root component. */
export const addressed: { storybookPage?: string; appScenario?: string } = {};
