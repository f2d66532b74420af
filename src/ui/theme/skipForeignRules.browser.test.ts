/*
 * Checks that emotion's default prefixes, once filtered by `skipForeignRules`, leave no rule that
 * the browser throws on.
 */
import createCache from '@emotion/cache';
import { expect, test, vi } from 'vitest';
import { skipForeignRules } from './skipForeignRules';

test('the colour of a placeholder comes without rules that the browser refuses', () => {
  const { mock } = vi.spyOn(CSSStyleSheet.prototype, 'insertRule');
  const cache = skipForeignRules(createCache({ key: 'test', speedy: true }));
  cache.insert('.field', { name: 'field', styles: '&::placeholder{color:red;}' }, cache.sheet, true);
  expect(mock.calls.at(-1)?.[0]).toBe('.field::placeholder{color:red;}');
  // Emotion catches what `insertRule` throws, so a refused rule shows only in the spy's results.
  expect(mock.results.filter(({ type }) => type === 'throw')).toEqual([]);
});
