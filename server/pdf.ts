/** Writes a one-page PDF in letter size. Positions are in points from the top left. */

export const PAGE = { width: 612, height: 792 };

// The widths of Helvetica's characters from the space to "~", in thousandths of the font size.
const widths = `278 278 355 556 556 889 667 191 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556 556 556
  278 278 584 584 584 556 1015 667 667 722 722 667 611 778 722 278 500 667 556 833 722 778 667 778 722 667 611 722 667
  944 667 667 611 278 278 278 469 556 333 556 556 500 556 556 278 556 556 222 222 500 222 833 556 556 556 556 333 500
  278 556 500 722 500 500 500 334 260 334 584`
  .split(/\s+/)
  .map(Number);
/**
 * Bold text has no table of its own; its width is estimated from the regular one.
 */
const BOLD_WIDTH_FACTOR = 1.07;

/**
 * "A" has code 65, so it takes entry 33, which is 667: 6.67 points at size 10. Characters outside
 * the table count as 333.
 */
const widthOf = (text: string, size: number, isBold: boolean) =>
  text.split('').reduce((sum, letter) => sum + (widths[letter.charCodeAt(0) - 32] ?? 333), 0) *
  (size / 1000) *
  (isBold ? BOLD_WIDTH_FACTOR : 1);

/** Breaks a text into lines of at most this width. */
export function wrap(text: string, width: number, size: number, isBold = false) {
  const lines = [''];
  // Words are added to the last line while they fit. A word wider than the whole line is not
  // broken but gets a line to itself.
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (widthOf(longer, size, isBold) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  // Drops the empty first line that is left when the text is empty or its first word is too wide.
  // An empty text therefore gives no lines.
  return lines.filter(Boolean);
}

/**
 * Octal escapes for the places of these characters in WinAnsiEncoding, which the fonts below
 * declare.
 */
const codes: Record<string, string> = {
  '’': '\\222',
  '‘': '\\221',
  '“': '\\223',
  '”': '\\224',
  '–': '\\226',
  '…': '\\205',
};
/**
 * Backslashes and brackets are escaped before the codes go in, or the codes' own backslashes would
 * be doubled. The result is pure ASCII, with "?" for unknown characters; `pdf` relies on that when
 * it counts characters as bytes.
 */
const encode = (text: string) => text.replace(/[\\()]/g, '\\$&').replace(/[^ -~]/g, (letter) => codes[letter] ?? '?');
const n = (value: number) => value.toFixed(1);

export const draw = {
  // PDF measures upwards from the bottom of the page, so each y is turned over here. For a text, y
  // is the baseline.
  text: (x: number, y: number, size: number, text: string, isBold = false) =>
    `BT /F${isBold ? 2 : 1} ${n(size)} Tf ${n(x)} ${n(PAGE.height - y)} Td (${encode(text)}) Tj ET`,
  line: (x: number, y: number, width: number) =>
    `${n(x)} ${n(PAGE.height - y)} m ${n(x + width)} ${n(PAGE.height - y)} l S`,
  // PDF wants the lower left corner: a box at y 48 with height 20 starts at 792 - 48 - 20 = 724.
  box: (x: number, y: number, width: number, height: number) =>
    `${n(x)} ${n(PAGE.height - y - height)} ${n(width)} ${n(height)} re S`,
};

export function pdf(drawings: string[], title: string) {
  const content = `0.7 w\n${drawings.join('\n')}`;
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // An object's number is its place in this list plus one. References such as "4 0 R" are written
  // out by hand, so a new object belongs at the end unless they are renumbered.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R
  /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<< /Title (${encode(title)}) >>`,
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // The cross-reference table needs the byte offset at which each object starts, taken before
    // the object is added. Its entries must be exactly 20 bytes long, hence the padding and the
    // space before the line break.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  // `file` does not yet contain the table here, so its length is the offset at which the table
  // starts.
  return `${file}${table}trailer\n<< /Size ${count} /Root 1 0 R /Info 7 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
