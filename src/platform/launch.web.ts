const asked = new URLSearchParams(location.search);

/** `/?storybookPage=` opens the story browser, `/?appScenario=mock` the app on stand-in services. */
export const addressed = {
  storybookPage: asked.get('storybookPage') ?? undefined,
  appScenario: asked.get('appScenario') ?? undefined,
};
