/*
 * Turns a printable's JSON content into a one-page PDF. A sheet collects drawing commands while
 * its cursor `y` moves down the page, and each kind of block advances the cursor by the height it
 * used. If the result runs past the bottom margin, everything is laid out again in a smaller font.
 */
import printables from './content/printables.json';
import type { Answer } from './call';
import { draw, PAGE, pdf, wrap } from './pdf';

/**
 * The type decides which fields count. `columns` is a number for a checklist but a list of
 * headings for a table.
 */
type Block = {
  type: string;
  heading?: string;
  text?: string;
  items?: string[];
  columns?: number | string[];
  widths?: number[];
  rows?: string[][];
  tall?: boolean;
  count?: number;
  lines?: { when: string; say: string }[];
};

const MARGIN = 48;
const WIDTH = PAGE.width - 2 * MARGIN;

/** A page that fills from the top; `size` is the font size. */
function sheet(size: number) {
  const drawings: string[] = [];
  let y = MARGIN;
  const line = size * 1.3;

  /** Writes a text at any position and returns its height. */
  function write(text: string, x: number, width: number, { at = y, scale = 1, isBold = false } = {}) {
    const lines = wrap(text, width, size * scale, isBold);
    // The baseline lies 0.8 of a line below the top of each line, which leaves room for the
    // letters above it.
    lines.forEach((one, index) =>
      drawings.push(draw.text(x, at + (index + 0.8) * line * scale, size * scale, one, isBold)),
    );
    // The cursor stays where it is, so that several texts can start at the same height; the caller
    // moves it.
    return lines.length * line * scale;
  }
  const paragraph = (text: string, style?: { scale?: number; isBold?: boolean }) => {
    y += write(text, MARGIN, WIDTH, style);
  };

  const blocks: Record<string, (block: Block) => void> = {
    text: ({ text = '' }) => paragraph(text),
    lines({ count = 1 }) {
      for (let i = 0; i < count; i++) drawings.push(draw.line(MARGIN, (y += line * 1.5), WIDTH));
    },
    /** Labels with a line to write on, in two columns. */
    fields({ items = [] }) {
      // Two columns of 250 points and a gap of 16 fill the width of 516. A single item gets the
      // full width.
      const width = items.length > 1 ? WIDTH / 2 - 8 : WIDTH;
      items.forEach((item, index) => {
        const x = MARGIN + (index % 2) * (width + 16);
        if (index % 2 === 0) y += line * 0.4;
        write(item, x, width, { scale: 0.85 });
        drawings.push(draw.line(x, y + line * 2, width));
        // The cursor moves on only after the right-hand field or the last one, so both fields of a
        // row share the same y.
        if (index % 2 === 1 || index === items.length - 1) y += line * 2;
      });
    },
    checklist({ items = [], columns = 1 }) {
      const count = Number(columns);
      const width = WIDTH / count;
      for (let i = 0; i < items.length; i += count) {
        // All items of a row are drawn at the same y, and the tallest one decides where the next
        // row starts.
        const heights = items.slice(i, i + count).map((item, index) => {
          const x = MARGIN + index * width;
          drawings.push(draw.box(x, y + line * 0.1, size * 0.9, size * 0.9));
          return write(item, x + size * 1.7, width - size * 2.5);
        });
        y += Math.max(...heights) + line * 0.3;
      }
    },
    table({ columns, widths, rows = [], tall }) {
      const head = Array.isArray(columns) && columns.length ? [columns] : [];
      // Widths are shares, not points: [1, 2] on 516 points gives columns of 172 and 344. Without
      // them the columns are equal and counted from the first row, so such a table needs at least
      // one row.
      const shares = widths ?? rows[0]!.map(() => 1);
      const unit = WIDTH / shares.reduce((sum, share) => sum + share, 0);
      [...head, ...rows].forEach((row, index) => {
        const isHead = index < head.length;
        let x = MARGIN;
        const cells = row.map((cell, column) => {
          const width = shares[column]! * unit;
          // The text starts 3 points below the cell's top; the 6 added to the height below cover
          // the space above and under it.
          const height = write(cell, x + 4, width - 8, { at: y + 3, scale: 0.85, isBold: isHead });
          x += width;
          return { x: x - width, width, height };
        });
        const least = line * (isHead ? 1.2 : tall ? 2.4 : 1.5);
        const height = Math.max(least, ...cells.map((cell) => cell.height + 6));
        // Borders wait until all cells are written, because the tallest cell sets the height of
        // the whole row.
        for (const cell of cells) drawings.push(draw.box(cell.x, y, cell.width, height));
        y += height;
      });
    },
    script({ lines = [] }) {
      // The cue takes 36% of the width and the words to say 60%, with a gap of 4% between them.
      for (const { when, say } of lines) {
        const heights = [
          write(when, MARGIN, WIDTH * 0.36, { scale: 0.9 }),
          write(say, MARGIN + WIDTH * 0.4, WIDTH * 0.6, { isBold: true }),
        ];
        y += Math.max(...heights) + line * 0.5;
      }
    },
  };

  return {
    paragraph,
    block(block: Block) {
      y += line * 0.9;
      if (block.heading) paragraph(block.heading, { scale: 1.15, isBold: true });
      if (block.heading) y += line * 0.2;
      blocks[block.type]!(block);
    },
    // Nothing stops a block from drawing below the margin; fullness is only reported at the end.
    done: () => ({ drawings, isFull: y > PAGE.height - MARGIN }),
  };
}

type Printable = Pick<(typeof printables.downloads)[number], 'title' | 'content'>;

function print({ title, content }: Printable, size = 17): string {
  const page = sheet(size);
  page.paragraph(title, { scale: 1.9, isBold: true });
  page.paragraph(content.intro);
  for (const block of content.blocks) page.block(block);
  const { drawings, isFull } = page.done();
  // Lines wrap differently at each size, so the page starts afresh at 16.5, 16 and so on until it
  // fits.
  return isFull ? print({ title, content }, size - 0.5) : pdf(drawings, title);
}

export function printableAt(path: string): Answer | undefined {
  const found = printables.downloads.find((one) => one.path === path);
  return found && { type: 'application/pdf', body: print(found) };
}
