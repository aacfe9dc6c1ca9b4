import { createRequire } from 'node:module';

import type { Language } from '../answer';
import { piecesOf } from './lettering';

const load = createRequire(__filename);

const fontFile = (weight: string) =>
  load.resolve(`@expo-google-fonts/alexandria/${weight}/Alexandria_${weight}.ttf`);
const regular = fontFile('400Regular');
const bold = fontFile('600SemiBold');

const MARGIN = 48;

interface Cell {
  text: string;
  /** Where it begins and ends, in shares of the width, from the side where reading begins. */
  from?: number;
  to?: number;
  /** Stands at the end of its place. */
  atEnd?: boolean;
  size?: number;
  isBold?: boolean;
  colour?: string;
}

/** A4 pages that are written row by row, from the right in Arabic. */
export function newPaper(language: Language, title: string) {
  // Takes long to load, and few runs of the server need it.
  const PDFDocument = load('pdfkit') as typeof import('pdfkit');
  const document = new PDFDocument({
    size: 'A4',
    margin: MARGIN,
    lang: language,
    info: { Title: title, Author: 'Kalvora' },
  });
  const width = document.page.width - 2 * MARGIN;
  const bottom = document.page.height - MARGIN;
  let y = MARGIN;

  const widthOf = (text: string) =>
    piecesOf(text, language).reduce((sum, piece) => sum + document.widthOfString(piece), 0);

  const chooseFont = ({ size = 10, isBold, colour = '#262626' }: Cell) =>
    document.font(isBold ? bold : regular, size).fillColor(colour);

  function linesOf(cell: Cell) {
    chooseFont(cell);
    const room = ((cell.to ?? 1) - (cell.from ?? 0)) * width;
    const lines: string[] = [];
    for (const word of cell.text.split(/\s+/)) {
      const longer = `${lines.at(-1) ?? ''} ${word}`.trim();
      if (lines.length && widthOf(longer) <= room) lines[lines.length - 1] = longer;
      else lines.push(...cutToFit(word, room));
    }
    return lines;
  }

  /** Customers can write words that are longer than a line. */
  function cutToFit(word: string, room: number): string[] {
    let length = word.length;
    while (length > 1 && widthOf(word.slice(0, length)) > room) length--;
    const rest = word.slice(length);
    return [word.slice(0, length), ...(rest ? cutToFit(rest, room) : [])];
  }

  function writeLine(line: string, { from = 0, to = 1, atEnd = false }: Cell, top: number) {
    const isRight = atEnd === (language === 'en');
    const [left, right] = language === 'en' ? [from, to] : [1 - to, 1 - from];
    let x = MARGIN + (isRight ? right * width - widthOf(line) : left * width);
    for (const piece of piecesOf(line, language)) {
      document.text(piece, x, top, { lineBreak: false });
      x += document.widthOfString(piece);
    }
  }

  return {
    document,
    gap: (height: number) => void (y += height),
    rule() {
      document
        .moveTo(MARGIN, y)
        .lineTo(MARGIN + width, y)
        .lineWidth(0.7)
        .stroke('#d5dbd7');
      y += 8;
    },
    /** Cells beside each other; what doesn't fit goes on the next page. */
    row(...cells: Cell[]) {
      const written = cells.map((cell) => ({ cell, lines: linesOf(cell) }));
      const heightOf = ({ size = 10 }: Cell) => size * 1.5;
      const height = Math.max(...written.map(({ cell, lines }) => lines.length * heightOf(cell)));
      if (y + height > bottom) {
        document.addPage();
        y = MARGIN;
      }
      for (const { cell, lines } of written) {
        chooseFont(cell);
        lines.forEach((line, index) => writeLine(line, cell, y + index * heightOf(cell)));
      }
      y += height;
    },
  };
}
