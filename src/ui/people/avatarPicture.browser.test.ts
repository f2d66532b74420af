/*
 * Reads the initials back out of the drawn SVG, for names with emojis, markup signs or missing
 * parts.
 */
import { expect, test } from 'vitest';
import { avatarPicture } from './avatarPicture';

test.each([
  { person: { firstName: '🎉zoë', lastName: 'Žák' }, initials: 'ZŽ' },
  { person: { firstName: '<3', lastName: '&co' }, initials: '<&' },
  { person: { firstName: null }, initials: '' },
  { person: { displayName: 'Maya de la Ortiz' }, initials: 'MO' },
])('the picture of $person.firstName shows "$initials"', async ({ person, initials }) => {
  const { pictureUsed = '' } = avatarPicture({ src: person });
  const drawing = await (await fetch(pictureUsed)).text();
  const picture = new DOMParser().parseFromString(drawing, 'image/svg+xml');
  // Parsing undoes the escaping, so `<&` comes back as typed only if the drawing is well formed.
  expect(picture.querySelector('text')?.textContent).toBe(initials);
});
