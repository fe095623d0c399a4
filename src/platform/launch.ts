/** What the address asks of the start; on phones the launcher passes it to the root component. */
export const addressed: { storybookPage?: string; appScenario?: string } = {};
