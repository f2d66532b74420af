import { useState } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { PhoneInput } from './PhoneInput';

beforeAll(() => startTexts());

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

function Phone() {
  const [number, setNumber] = useState('+972501234567');
  return (
    <>
      <PhoneInput label="Phone" value={number} onChange={setNumber} />
      <output>{number}</output>
    </>
  );
}
