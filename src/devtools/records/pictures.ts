/** Pictures as data URIs, which need no network. */
const svg = (width: number, height: number, shapes: string) => {
  // The viewBox equals the size, so one unit in the shapes is one pixel.
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  // btoa throws on characters beyond Latin-1, so the shapes must not contain any.
  return `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${shapes}</svg>`)}`;
};

/**
 * Drawn for a box of 120 by 120, with the middle of the pot at x = 60.
 */
const plant = `
  <path d="M60 96C60 70 60 62 60 44" fill="none" stroke="#06748D" stroke-width="4" stroke-linecap="round"/>
  <path d="M60 66C44 66 34 56 33 40 49 40 59 50 60 66ZM60 56C60 40 70 28 88 27 88 45 76 56 60 56Z" fill="#4EA4BD"/>
  <path d="M40 92H80L75 116H45Z" fill="#EF563C"/>
  <path d="M37 86H83V96H37Z" fill="#FE9378"/>
`;

/**
 * Moved by 108, the middle of the pot lands at 168, right of the tile's centre at 120.
 */
export const tile = svg(240, 120, `<g transform="translate(108)">${plant}</g>`);
export const thumbnail = svg(120, 120, plant);
/**
 * Moved by 100, the middle of the pot lands at 160, half of the width. The background has to come
 * first, as later shapes are painted over it.
 */
export const wide = svg(
  320,
  160,
  `<path fill="#FED1C8" d="M0 0H320V160H0Z"/><g transform="translate(100 34)">${plant}</g>`,
);

/** A member's picture, 12 by 12 pixels. */
export const portrait =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAwAAAAMCAIAAADZF8uwAAAATklEQVQY02P49HgvQcSAzMn20oYj7IqQVaCpQ1H04cQCOMKuCFkFBGFXxKBpAZGGMCgwCWIG3DwsitAMQxZHKGIr6UVD6IowVSCrI0oRADn0LMrzcrutAAAAAElFTkSuQmCC';
