/*
 * Pins the light colour for roles with a place, a name or neither.
 */
import { expect, test } from 'vitest';
import { workRoleColor } from './workRoleColor';

// Place 14 wraps around the twelve colours to the second; place 0 counts as none, so the name
// decides.
test.each([
  [{ workerRole: 'Cook' }, '#1A47A6'],
  [{ workerRole: 'Manager' }, '#44C4BA'],
  [{ workerRole: 'Cook', metaOrdinal: 2 }, '#FF993A'],
  [{ workerRole: 'Cook', metaOrdinal: 14 }, '#FF993A'],
  [{ workerRole: 'Manager', metaOrdinal: 0 }, '#44C4BA'],
  [{ workerRoleInstanceId: 'AUTO_GENERATED_WORK_ROLE', metaOrdinal: 3 }, '#6570B3'],
  [undefined, '#1A47A6'],
])('%o is %s', (role, color) => {
  expect(workRoleColor(role)).toBe(color);
});
