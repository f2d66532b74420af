/** Characters of a list that are drawn together. */
const LONG = 1000;

const LIST_ITEM = /^([-*+]|\d{1,9}[.)])\s/;
/** Other numbers don't begin a list in the middle of a text, and a "1." in the middle of a list would count anew. */
const FIRST_NUMBER = /^1[.)]\s/;
const FENCE = /^\s*(`{3,}|~{3,})/;
const RAW_HTML = /^ {0,3}</;
/** A link may have its address anywhere. */
const LINK_ADDRESS = /^ {0,3}\[[^\]]+\]:/m;

export const isList = (piece = '') => LIST_ITEM.test(piece);

/**
 * Cuts Markdown into pieces that look the same alone. While an answer grows, only its last piece has to be drawn anew.
 */
export function splitMarkdown(text: string) {
  if (LINK_ADDRESS.test(text)) return [text];
  const pieces: string[] = [];
  let piece = '';
  let fence = '';
  let isRaw = false;
  let isAfterBlank = false;
  for (const line of text.match(/.*\n|.+$/g) ?? []) {
    // Code and raw HTML go on over blank lines until they are closed.
    if (piece && !fence && !isRaw && isStart(line, piece, isAfterBlank)) {
      pieces.push(piece);
      piece = '';
    }
    piece += line;
    const [, mark = ''] = FENCE.exec(line) ?? [];
    if (!fence) fence = mark;
    else if (mark.startsWith(fence)) fence = '';
    isRaw ||= !fence && RAW_HTML.test(line);
    isAfterBlank = !line.trim();
  }
  return [...pieces, piece];
}

function isStart(line: string, piece: string, isAfterBlank: boolean) {
  if (!isList(line)) return isAfterBlank && /^\S/.test(line);
  const isFirst = FIRST_NUMBER.test(line);
  if (isList(piece)) return piece.length > LONG && !isFirst;
  return isAfterBlank || isFirst || !/^\d/.test(line);
}
