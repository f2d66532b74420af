/*
 * Opens stores for two owners and for an unknown one, then uses the same key in each to show that
 * values stay apart and listed keys lose the owner's prefix.
 */
import { expect, test } from 'vitest';
import { openPersonStore } from './openPersonStore';

test('what somebody has left on a shared phone is there for them alone, and for nobody before they are known', () => {
  const [luis, priya, nobody] = ['worker-2', 'worker-3', undefined].map((id) => openPersonStore(id));
  luis?.set('punch', 'in');
  priya?.set('punch', 'out');
  nobody?.set('punch', 'lost');
  expect([luis, priya, nobody].map((store) => store?.get('punch'))).toEqual(['in', 'out', undefined]);
  expect(luis?.listKeys('pun')).toEqual(['punch']);
});
