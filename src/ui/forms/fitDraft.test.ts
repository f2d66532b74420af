/*
 * Checks which stored values `fitDraft` accepts for a form, which fields it adds, and when it
 * gives undefined.
 */
import { expect, test } from 'vitest';
import { fitDraft } from './fitDraft';

/**
 * The single question and its single option are the pattern for every item of a stored list.
 */
const survey = { poll: { questions: [{ text: '', options: [''] }] }, date: null, stars: 0 };

// Missing fields are filled in at the top level only: `poll: {}` replaces the whole poll of
// `survey`, so its `questions` are missing and the draft is refused. An empty text in `stars`
// passes, as a text may stand for a number.
test.each([
  { stored: 'Hello', empty: '', draft: 'Hello' },
  { stored: { text: 'Hello' }, empty: '', draft: undefined },
  { stored: { text: 'Hi' }, empty: { text: '', files: [] }, draft: { text: 'Hi', files: [] } },
  { stored: { text: 'Hi', files: null }, empty: { text: '', files: [] }, draft: undefined },
  { stored: { files: [null] }, empty: { files: [] }, draft: undefined },
  { stored: 'Hello', empty: { text: '' }, draft: undefined },
  // Somebody has taken the date out of a stored post.
  { stored: { date: null }, empty: { date: '2027-03-09' }, draft: { date: null } },
  { stored: { poll: {} }, empty: survey, draft: undefined },
  { stored: { poll: { questions: [{ text: 'Why?' }] } }, empty: survey, draft: undefined },
  {
    stored: { ...survey, date: '2027', stars: '' },
    empty: survey,
    draft: { ...survey, date: '2027', stars: '' },
  },
])('of $stored, a form that starts with $empty takes $draft', ({ stored, empty, draft }) => {
  expect(fitDraft(stored, empty)).toEqual(draft);
});
