/** A blank line before a line that stands at the margin and goes on with no list. */
const GAP = /\n[ \t]*\n(?=\S)(?!(?:[-*+]|\d{1,9}[.)])\s)/g;

/**
 * Cuts Markdown into pieces that look the same alone. While an answer grows, only its last piece has to be drawn anew.
 */
export function splitMarkdown(text: string) {
  // A link may have its address anywhere.
  if (/^ {0,3}\[[^\]]+\]:/m.test(text)) return [text];
  const pieces: string[] = [];
  let start = 0;
  for (const { index, 0: gap } of text.matchAll(GAP)) {
    const end = index + gap.length;
    const piece = text.slice(start, end);
    if (isOpenEnded(piece)) continue;
    pieces.push(piece);
    start = end;
  }
  return [...pieces, text.slice(start)];
}

/** Code and raw HTML go on over blank lines until they are closed. */
function isOpenEnded(piece: string) {
  const fences = [...piece.matchAll(/^\s*(`{3,}|~{3,})/gm)].map(([, mark = '']) => mark);
  return (
    fences.filter((mark) => mark.startsWith(fences[0] ?? '')).length % 2 === 1 || /^ {0,3}</m.test(piece)
  );
}
