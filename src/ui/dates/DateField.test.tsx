/*
 * Runs the date and time fields through their real dialogs in a browser, by tap and by keyboard.
 * Two small components at the end hold the value as a form would, so each pick travels through
 * `onChange` and back into the field's text. The days are fixed, so the results don't depend on
 * today.
 */
import { useState } from 'react';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderInApp } from '../../../dev/api/renderInApp';
import { TimeField } from '../time/TimeField';
import type { TimeValue } from '../time/useTimeEntry';
import { DateField } from './DateField';

test('a tap picks a day within its bounds, or takes it away', async () => {
  const { screen } = await renderInApp(<Day />);
  const field = screen.getByRole('combobox', { name: 'From' });
  await field.click();
  // The lowest day is March 5, so the 4th is the nearest one out of bounds. `exact` keeps the name
  // from matching 14 and 24 too.
  await expect.element(screen.getByRole('gridcell', { name: '4', exact: true })).toBeDisabled();
  await screen.getByRole('gridcell', { name: '12', exact: true }).click();
  await expect.element(field).toHaveValue('03/12/2027');
  await field.click();
  // "Clear" is offered because a day is set and the field isn't required. It answers with an empty
  // text, which counts as a change, unlike the `undefined` of a cancel.
  await screen.getByRole('button', { name: 'Clear' }).click();
  await expect.element(field).toHaveValue('');
});

test('the keyboard starts at the chosen day', async () => {
  const { screen } = await renderInApp(<Day />);
  const field = screen.getByRole('combobox', { name: 'From' });
  await expect.element(field).toBeVisible();
  // The keys go to whatever has the focus, so the field must be on the page before Tab can reach
  // it.
  await userEvent.keyboard('{Tab}{Enter}');
  await expect.element(screen.getByRole('gridcell', { name: '9', exact: true })).toHaveFocus();
  await userEvent.keyboard('{ArrowRight}{Enter}');
  await expect.element(field).toHaveValue('03/10/2027');
});

test('a phone that lies on its side has room for every day', async () => {
  const { innerWidth, innerHeight } = window;
  await page.viewport(740, 360);
  // Registered before the first check, so that a failure also gives later tests their old window
  // size back.
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
  const { screen } = await renderInApp(<Day />);
  await screen.getByRole('combobox', { name: 'From' }).click();
  const last = screen.getByRole('gridcell', { name: '31', exact: true });
  await expect.element(last).toBeVisible();
  const cancel = screen.getByRole('button', { name: 'Cancel' }).element().getBoundingClientRect();
  // Being visible is not enough: the last day must also end above the buttons.
  expect(last.element().getBoundingClientRect().bottom).toBeLessThanOrEqual(cancel.top);
});

test('two taps pick a time', async () => {
  const { screen } = await renderInApp(<Time />);
  const field = screen.getByRole('combobox', { name: 'Start' });
  await field.click();
  // The first tap takes the hour, the second a quarter within it.
  await screen.getByRole('button', { name: '1PM', exact: true }).click();
  await screen.getByRole('button', { name: '1:45 PM' }).click();
  await expect.element(field).toHaveValue('1:45 PM');
});

function Day() {
  const [day, setDay] = useState('2027-03-09');
  return <DateField label="From" min="2027-03-05" value={day} onChange={setDay} />;
}

function Time() {
  const [time, setTime] = useState<TimeValue>('');
  return <TimeField label="Start" value={time} onChange={setTime} />;
}
