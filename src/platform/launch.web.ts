const asked = new URLSearchParams(location.search);

/** `/?storybookPage=` opens the story browser, `/?appScenario=mock` the app on stand-in services. */
export const addressed = {
  storybookPage: asked.get('storybookPage') ?? undefined,
  appScenario: asked.get('appScenario') ?? undefined,
};

/** The page is there to show the app, on its real services. */
export const isToStartAtOnce = !asked.has('storybookPage') && !asked.has('appScenario');
