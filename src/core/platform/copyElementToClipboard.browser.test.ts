/*
 * Checks both formats that one copy puts on the clipboard, and the error for a selector that finds
 * nothing.
 */
import { expect, test, vi } from 'vitest';
import { copyElementToClipboard } from './copyElementToClipboard';

test('an element is copied as text and as HTML', async () => {
  // Nothing reaches the system's clipboard: the mock keeps the items, and the test reads them back
  // from its first call.
  const write = vi.spyOn(navigator.clipboard, 'write').mockResolvedValue();
  const element = document.createElement('p');
  element.innerHTML = 'Bread &amp; <b>butter</b>';
  await copyElementToClipboard(element);
  const [item] = write.mock.calls[0]?.[0] ?? [];
  const read = async (type: string) => (await item?.getType(type))?.text();
  expect(await read('text/plain')).toBe('Bread & butter');
  expect(await read('text/html')).toBe('<p>Bread &amp; <b>butter</b></p>');
  await expect(copyElementToClipboard('#nowhere')).rejects.toThrow('The copy target element is not found');
});
