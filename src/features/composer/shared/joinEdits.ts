import { isDeepEqual } from '../../../ui/forms/isDeepEqual';

/**
 * What somebody has filled in, with what has been `stored` since the form began `before` that: whoever corrects the title
 * in one tab and the text in another means both.
 */
export function joinEdits<Fields extends object>(fields: Fields, before: Fields, stored: Fields): Fields {
  const names = Object.keys(stored) as (keyof Fields)[];
  const untouched = names.filter((name) => isDeepEqual(fields[name], before[name]));
  return { ...fields, ...Object.fromEntries(untouched.map((name) => [name, stored[name]])) };
}
