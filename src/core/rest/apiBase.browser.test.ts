import { expect, onTestFinished, test } from 'vitest';
import { appKeyValueStore } from '../storage/keyValueStores';
import { getApiBase } from './apiBase';

test.each([
  { stored: '/other', base: '/other/' },
  { stored: 'https://own-host.example/tavrin/', base: 'https://own-host.example/tavrin/' },
  { stored: 'http://own-host.example/tavrin/', base: '/tavrin/' },
  { stored: { of: 'another version' }, base: '/tavrin/' },
])('with $stored in storage, calls go to $base', ({ stored, base }) => {
  onTestFinished(() => appKeyValueStore.remove('apiPath'));
  appKeyValueStore.set('apiPath', stored);
  expect(getApiBase()).toBe(base);
  expect(getApiBase({ apiPath: '/tried/', isApiPathTried: true })).toBe('/tried/');
});
