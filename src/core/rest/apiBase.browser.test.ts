/*
 * Checks that a stored address replaces the default only if a session may go there, and that one
 * being tried wins over both.
 */
import { expect, test } from 'vitest';
import { readHome } from '../session/home';
import { appKeyValueStore } from '../storage/keyValueStores';
import { getApiBase } from './apiBase';

test.each([
  { stored: '/other', base: '/other/' },
  { stored: 'https://own-host.example/tavrin/', base: 'https://own-host.example/tavrin/' },
  { stored: 'http://own-host.example/tavrin/', base: '/tavrin/' },
  { stored: { of: 'another version' }, base: '/tavrin/' },
])('with $stored in storage, calls go to $base', ({ stored, base }) => {
  // The http row falls back to the default: its origin is neither https nor the page's.
  appKeyValueStore.set('apiPath', stored);
  // Some hosts pass an empty text for what they don't have.
  expect(getApiBase({ apiPath: '', home: readHome() })).toBe(base);
  expect(getApiBase({ apiPath: '/tried/', isApiPathTried: true, home: readHome() })).toBe('/tried/');
});
