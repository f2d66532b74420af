/** Lines of text: the first column to the left, numbers to the right. */
export function drawTable(rows: string[][]) {
  return rows
    .map(([name = '', ...cells]) => `${name.padEnd(30)}${cells.map((cell) => cell.padStart(24)).join('')}\n`)
    .join('');
}
