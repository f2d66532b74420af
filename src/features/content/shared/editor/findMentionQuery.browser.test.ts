/*
 * Checks which text before the caret counts as a search for a person, and which "@" starts none.
 */
import { EditorState, Selection } from '@tiptap/pm/state';
import { expect, test } from 'vitest';
import { findMentionQuery } from './findMentionQuery';
import { readPostHtml } from './readPostHtml';

test.each([
  { text: 'Thanks, @Noa Le', found: 'Noa Le' },
  { text: 'Thanks, @Levi&nbsp;', found: 'Levi' },
  { text: 'תודה ל@נועה', found: 'נועה' },
  { text: 'Write to bakery@n', found: undefined },
  { text: 'Meet me @ no', found: undefined },
  { text: 'Room #2 @Noa', found: undefined },
])('in "$text", $found is looked for', ({ text, found }) => {
  const doc = readPostHtml(`<p>${text}</p>`);
  // The caret must stand at the end, because only text before it is searched for an "@".
  const state = EditorState.create({ doc, selection: Selection.atEnd(doc) });
  expect(findMentionQuery(state)?.text).toBe(found);
});
