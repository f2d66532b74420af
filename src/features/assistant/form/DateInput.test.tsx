/*
 * Renders a date field whose value lies before its minimum, and expects a message that names the
 * minimum with the month first.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { DateInput } from './DateInput';

test('a day that the assistant put too early gets the first possible one, written as people do', async () => {
  const definition = { name: 'date', label: 'Date', type: 'date', min: '2026-02-22' } as const;
  // Has the shape of what useController supplies. The handlers can be idle, since the message
  // depends on value alone.
  const field = { name: 'date', ref: () => {}, onChange: () => {}, onBlur: () => {}, value: '2026-02-01' };
  const { screen } = await renderInApp(
    <DateInput {...field} definition={definition} error={false} />,
    'luis',
  );
  await expect.element(screen.getByText('Choose 02/22/2026 or a later date.')).toBeVisible();
});
