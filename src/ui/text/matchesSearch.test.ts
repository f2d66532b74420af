/*
 * Checks that accents, capitals and outer blanks don't affect a search.
 */
import { expect, test } from 'vitest';
import { matchesSearch } from './matchesSearch';

// An empty search finds everything, since each text includes the empty string.
test.each([
  ['Österreich', 'oster', true],
  ['Cote d’Ivoire', 'CÔTE ', true],
  ['Peru', '', true],
  ['Peru', 'ur', false],
])('a search in "%s" for "%s": %s', (text, search, isFound) => {
  expect(matchesSearch(text, search)).toBe(isFound);
});
