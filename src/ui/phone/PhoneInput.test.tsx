/*
 * Types into `PhoneInput` and picks countries, then reads the resulting number from the `output`
 * element, whose built-in role is `status`. `Phone` keeps the number in state, so each change
 * comes back to the field as its new value while the typing goes on.
 */
import { useState } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { PhoneInput } from './PhoneInput';

beforeAll(() => startTexts());

// The first row names no country, so it keeps the one of the stored number: the leading 0 goes and
// +972 comes before 507654321. In the second, 00 counts as a plus.
test.each([
  { typed: '050-765-4321', number: '+972507654321' },
  { typed: '00 52 55 1234 5678', number: '+525512345678' },
  { typed: '+52 55 1234 5678', number: '+525512345678' },
])('$typed, typed key by key in place of a number in Israel, is $number', async ({ typed, number }) => {
  const screen = await render(
    <ThemeProviders>
      <Phone />
    </ThemeProviders>,
  );
  const field = screen.getByRole('textbox');
  await field.fill('');
  await userEvent.type(field, typed);
  await expect.element(screen.getByRole('status')).toHaveTextContent(number);
});

// In the last row the pick wins over the typed code: +49 gives way to +43, and 1711234567 stays.
test.each([
  { typed: '0171 1234567', country: 'Germany', number: '+491711234567' },
  { typed: '07911 123456', country: 'United Kingdom', number: '+447911123456' },
  { typed: '131 2345 6789', country: 'China', number: '+8613123456789' },
  { typed: '+49 171 1234567', country: 'Austria', number: '+431711234567' },
])('$typed is $number once $country is picked, also after a wrong pick', async (row) => {
  const screen = await render(
    <ThemeProviders>
      <Phone stored="" />
    </ThemeProviders>,
  );
  await screen.getByRole('textbox').fill(row.typed);
  // The right country is picked twice, each time after a wrong one, so the national digits must
  // survive every change.
  for (const country of ['Italy', row.country, 'United States', row.country]) {
    await screen.getByRole('button').click();
    await screen.getByRole('menuitem', { name: country, exact: false }).first().click();
  }
  await expect.element(screen.getByRole('status')).toHaveTextContent(row.number);
});

function Phone({ stored = '+972501234567' }) {
  const [number, setNumber] = useState(stored);
  return (
    <>
      <PhoneInput label="Phone" value={number} onChange={setNumber} />
      <output>{number}</output>
    </>
  );
}
