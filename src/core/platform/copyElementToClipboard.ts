/** Copies an element, or the first that a selector finds: as text and, for apps that take it, as HTML. */
export async function copyElementToClipboard(target: string | Element) {
  const element = typeof target === 'string' ? document.querySelector(target) : target;
  if (!element) throw new Error('The copy target element is not found');
  // biome-ignore lint/performance/useDomNodeTextContent: as it looks, with lines, and tabs between a table's cells.
  const text = element instanceof HTMLElement ? element.innerText : (element.textContent ?? '');
  const formats = {
    'text/plain': new Blob([text], { type: 'text/plain' }),
    'text/html': new Blob([element.outerHTML], { type: 'text/html' }),
  };
  await navigator.clipboard.write([new ClipboardItem(formats)]);
}
