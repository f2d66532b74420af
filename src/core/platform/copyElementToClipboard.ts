/** Copies an element, or the first that a selector finds: as text and, for apps that take it, as HTML. */
export async function copyElementToClipboard(target: string | Element) {
  const element = typeof target === 'string' ? document.querySelector(target) : target;
  if (!element) throw new Error('The copy target element is not found');
  const formats = {
    'text/plain': new Blob([element.textContent ?? ''], { type: 'text/plain' }),
    'text/html': new Blob([element.outerHTML], { type: 'text/html' }),
  };
  await navigator.clipboard.write([new ClipboardItem(formats)]);
}
