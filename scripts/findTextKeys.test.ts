/*
 * Feeds short snippets of source to `findTextKeys` and compares the whole list, order included:
 * strings that carry their own namespace come first, then what `t()` and `i18nKey` ask for, under
 * the namespace of the last `useTexts` before them.
 */
import { expect, test } from 'vitest';
import { findTextKeys } from './findTextKeys';

test.each([
  { source: "t('cancel')", keys: ['global:cancel'] },
  {
    source: "useTexts('feed'); t('like'); useTexts(['ta', 'feed']); t('day', { count })",
    keys: ['feed:like', 'ta:day'],
  },
  { source: "t(kind === 'chat' ? 'Leave, now' : `feed:stay`)", keys: ['feed:stay', 'global:Leave, now'] },
  {
    source: "const TEXTS = { News: 'feed:category.News' }; t(TEXTS[category]); // t('old')",
    keys: ['feed:category.News'],
  },
  {
    source: '<Trans t={t} i18nKey="consent" />; t(`x-$' + '{status}`)',
    keys: ['global:consent', 'global:x-$' + '{status}'],
  },
  { source: "format('day'); api.get('feed')", keys: [] },
])('$source asks for $keys', ({ source, keys }) => {
  expect(findTextKeys(source)).toEqual(keys);
});
