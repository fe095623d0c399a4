const asked = new URLSearchParams(location.search);

/** `/?storybookPage=` opens the story browser. */
export const addressed = { storybookPage: asked.get('storybookPage') ?? undefined };
