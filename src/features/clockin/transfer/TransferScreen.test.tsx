import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { MobileWidgetClockInConfirmation } from '../confirmation/MobileWidgetClockInConfirmation';

test('a transfer that has been sent can get no other place or role, until its summary opens', async () => {
  const widget = <MobileWidgetClockInConfirmation destination="/transfer" />;
  const { screen } = await renderInApp(widget, 'sam', {}, ({ records }) => {
    records.questionnaires.length = 0;
    const rules = { enableCaptureWorkRole: false, enableMissMealWaiver: false };
    for (const config of Object.values(records.taConfigs)) Object.assign(config, rules);
  });
  const choice = screen.getByRole('group').getByRole('button').first();
  await expect.element(choice).toBeEnabled();
  await screen.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  await expect.element(choice).toBeDisabled();
  await expect.element(screen.getByRole('button', { name: 'Close' })).toBeVisible();
});
