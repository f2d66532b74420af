/*
 * Checks the password and e-mail patterns with tables in which most refused texts break a single
 * rule.
 */
import { expect, test } from 'vitest';
import { isValidEmailTrimmed, isValidPassword } from './accountFieldRules';

// "Crumpet1" has exactly the 8 characters needed, "Crumpe1" one fewer.
test.each([
  ['Crumpet1', true],
  ['Crumpe1', false],
  ['crumpet12', false],
  ['CRUMPET12', false],
  ['Crumpets', false],
  ['Pain au chocolat 2', true],
])('whether "%s" can be a password: %s', (text, isValid) => {
  expect(isValidPassword(text)).toBe(isValid);
});

// "ada@mail..example" fails because each part between dots needs a character.
test.each([
  [' ada@mail.example ', true],
  ['ada.o’neill+work@mail.co.example', true],
  ['jürgen@bäckerei.example', true],
  ['ada@mail', false],
  ['ada@mail..example', false],
  ['ada mail@mail.example', false],
  ['ada@@mail.example', false],
  ['ada@mail.example,sam@mail.example', false],
  ['', false],
])('whether "%s" is an e-mail address: %s', (text, isValid) => {
  expect(isValidEmailTrimmed(text)).toBe(isValid);
});
