/*
 * Checks the order of the host rules: `ea.uat.enterprise.example` fits both EA and UAT, and EA
 * wins; `localhost` counts as non-production despite its port.
 */
import { expect, test } from 'vitest';
import { findAppScheme } from './openNativeApp';

test.each([
  { host: 'app.ea.enterprise.example', scheme: 'tavrinea' },
  { host: 'ea.uat.enterprise.example', scheme: 'tavrinea' },
  { host: 'uat.enterprise.example', scheme: 'tavrinuat' },
  { host: 'localhost:5173', scheme: 'tavrinstage' },
  { host: 'app.example', scheme: 'tavrin' },
])('$host opens the app of "$scheme"', ({ host, scheme }) => {
  expect(findAppScheme(host)).toBe(scheme);
});
