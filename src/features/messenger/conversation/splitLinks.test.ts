/*
 * Checks how `splitLinks` takes messages apart: which addresses become links, which text stays as
 * it is and which tags go.
 */
import { expect, test } from 'vitest';
import { splitLinks } from './splitLinks';

const link = (text: string, href = text) => ({ text, href });

// `<Sam>` stays because nothing would be left without it. The `<img` stays, too: no `>` closes it,
// so it doesn't count as a tag.
test.each([
  { message: 'See you\n\nat 4', pieces: [{ text: 'See you\n\nat 4' }] },
  {
    message: 'Look: example.com/a?b=1&c=2, now',
    pieces: [
      { text: 'Look: ' },
      link('example.com/a?b=1&c=2', 'https://example.com/a?b=1&c=2'),
      { text: ', now' },
    ],
  },
  { message: 'Kaffee 3.50, v1.2, Mr.Smith', pieces: [{ text: 'Kaffee 3.50, v1.2, Mr.Smith' }] },
  { message: 'example.com/@52.5', pieces: [link('example.com/@52.5', 'https://example.com/@52.5')] },
  { message: 'https://example.com', pieces: [link('https://example.com')] },
  { message: 'javascript:alert.com', pieces: [{ text: 'javascript:alert.com' }] },
  { message: 'ana@example.com', pieces: [{ text: 'ana@example.com' }] },
  { message: '2 < 3 and 5 > 4', pieces: [{ text: '2 < 3 and 5 > 4' }] },
  { message: '<b>Hi</b>', pieces: [{ text: 'Hi' }] },
  { message: '<Sam>', pieces: [{ text: '<Sam>' }] },
  {
    message: '<img src=x onerror=alert(1) https://example.com',
    pieces: [{ text: '<img src=x onerror=alert(1) ' }, link('https://example.com')],
  },
])('$message', ({ message, pieces }) => {
  expect(splitLinks(message)).toEqual(pieces);
});
