import { delay, HttpResponse } from 'msw';
import { StrictMode, useState } from 'react';
import { beforeAll, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { rest } from '../../../dev/api/rest';
import { startStandInApi } from '../../../dev/api/testApi';
import { createApiClient } from '../../core/rest/createApiClient';
import { AppContext, type AppContextValue } from '../../core/session/AppContext';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import type { SelectOption } from './OptionField';
import { OptionSelect } from './OptionSelect';

/**
 * `String` as the translator returns each text key as it is.
 */
const quietApi = createApiClient(() => ({}), { on401: () => {}, t: String });

beforeAll(() => startTexts());

test('states that arrive late never show under another country', async () => {
  const standIn = startStandInApi();
  standIn.override(
    rest.get('metadata/queryState', async ({ request }) => {
      // Naming the state after the requested country shows which answer filled the list.
      const code = new URL(request.url).searchParams.get('countryCode');
      // The US answer, asked for first, arrives after the Canadian one.
      if (code === 'US') await delay(100);
      return HttpResponse.json({ records: [{ code, name: `A state of ${code}` }] });
    }),
  );
  const screen = await render(<StateSelect />);
  await screen.getByRole('button', { name: 'Canada' }).click();
  await screen.getByRole('combobox').click();
  await expect.element(screen.getByRole('option', { name: 'A state of CA' })).toBeVisible();
  // Outlasts the 100 ms of the US answer, which would have replaced or joined the list by now.
  await delay(200);
  expect(screen.getByRole('option').elements()).toHaveLength(1);
});

test('opening the list tries again after a failure', async () => {
  const standIn = startStandInApi();
  standIn.conditions = ['500'];
  const screen = await render(<StateSelect />);
  // Without this wait, the failure could be lifted before the first request meets it.
  await expect.poll(() => standIn.requests).toHaveLength(1);
  standIn.conditions = [];
  await screen.getByRole('combobox').click();
  await expect.element(screen.getByRole('option', { name: 'Texas' })).toBeVisible();
});

// With only 1 on offer, 2 is gone and `onChange` runs once without arguments, hence `[[]]`. An
// empty text counts as no choice, so there is nothing to clear.
test.each([
  { value: 2, calls: [[]] },
  { value: '', calls: [] },
])(
  'when new options do not hold "$value", onChange hears of it $calls.length times',
  async ({ value, calls }) => {
    const onChange = vi.fn();
    const options: SelectOption<string | number>[] = [{ label: 'Early', value: 1 }];
    // StrictMode runs effects twice on mount, and neither run may count as a change of options.
    const select = (list: typeof options) => (
      <StrictMode>
        <ThemeProviders>
          <OptionSelect isAutoClearOn options={list} value={value} onChange={onChange} />
        </ThemeProviders>
      </StrictMode>
    );
    const screen = await render(select(options));
    expect(onChange).not.toHaveBeenCalled();
    // The copy holds the same items, but as a new array it sets off the effect that compares
    // `options` by identity.
    await screen.rerender(select([...options]));
    expect(onChange.mock.calls).toEqual(calls);
  },
);

test('typing searches a long list, and the keyboard picks what it finds', async () => {
  const onChange = vi.fn();
  // Thirty items exceed the 12 up to which `SearchableList` shows no search field.
  const options = Array.from({ length: 30 }, (_, value) => ({ label: `Größe ${value}`, value }));
  const screen = await render(
    <ThemeProviders>
      <OptionSelect options={options} onChange={onChange} />
    </ThemeProviders>,
  );
  await screen.getByRole('combobox').click();
  await expect.element(screen.getByRole('option').first()).toHaveFocus();
  // The focus is on an option, so the first letter has to move it to the search field and still be
  // typed there.
  await userEvent.keyboard('große 29');
  await expect.element(screen.getByRole('option')).toHaveTextContent('Größe 29');
  // The arrow goes from the search field to the first enabled item, and Enter picks it.
  await userEvent.keyboard('{ArrowDown}{Enter}');
  expect(onChange).toHaveBeenCalledWith(29, options[29]);
});

function StateSelect() {
  const [country, setCountry] = useState('US');
  return (
    <AppContext value={{ quietApi } as AppContextValue}>
      <button type="button" onClick={() => setCountry('CA')}>
        Canada
      </button>
      <ThemeProviders>
        <OptionSelect optionSet="state" country={country} />
      </ThemeProviders>
    </AppContext>
  );
}
