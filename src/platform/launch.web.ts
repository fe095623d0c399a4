const asked = new URLSearchParams(location.search);

/** `/?storybookPage=` opens the story browser, `/?appScenario=mock` the app without any server. */
export const addressed = {
  storybookPage: asked.get('storybookPage') ?? undefined,
  appScenario: asked.get('appScenario') ?? undefined,
};
