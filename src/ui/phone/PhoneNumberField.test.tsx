/*
 * Drives the field inside a real form, where an output element spells out the form's value, dirty
 * flag and validity after each step.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { PhoneNumberField } from './PhoneNumberField';

test('a stored number gets its country code without counting as a change, and a code alone is no number', async () => {
  await startTexts();
  const screen = await render(<Form />);
  const state = screen.getByRole('status');
  // The stored ten digits gain "+1" through resetField, which moves the default value too, so the
  // form still counts as unchanged.
  await expect.element(state).toHaveTextContent('+12125550100 unchanged valid');
  await screen.getByRole('textbox').fill('+49');
  // "+49" formats without a blank, so the form gets an empty string, which is valid because the
  // field isn't required.
  await expect.element(state).toHaveTextContent('nothing changed valid');
  await screen.getByRole('textbox').fill('+1 212');
  await expect.element(state).toHaveTextContent('+1212 changed wrong');
});

function Form() {
  const form = useForm({ mode: 'onChange', defaultValues: { phoneNumber: '2125550100' } });
  const { isDirty, isValid } = form.formState;
  return (
    <ThemeProviders>
      <FormProvider {...form}>
        <PhoneNumberField label="Phone" />
        <output>
          {form.watch('phoneNumber') || 'nothing'} {isDirty ? 'changed' : 'unchanged'}{' '}
          {isValid ? 'valid' : 'wrong'}
        </output>
      </FormProvider>
    </ThemeProviders>
  );
}
