import { useState } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { PhoneInput } from './PhoneInput';

beforeAll(() => startTexts());

test('a number that replaces another belongs to the same country', async () => {
  const screen = await render(
    <ThemeProviders>
      <Phone />
    </ThemeProviders>,
  );
  const field = screen.getByRole('textbox');
  await field.fill('');
  await field.fill('050-765-4321');
  await expect.element(screen.getByRole('status')).toHaveTextContent('+972507654321');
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
