import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { addConsent } from '../state/consentsReducer';
import { MobileWidgetClockInConfirmation } from './MobileWidgetClockInConfirmation';

const consent = {
  type: 'Clopening',
  action: 'Confirm',
  workerId: 'worker-3',
  dayOfTheYear: 1,
  year: 2026,
} as const;

/** Stands for the question that the worker comes back from. */
function Question() {
  const dispatch = useStoreDispatch();
  const { consents } = useStoreSelector((state) => state.consents);
  if (consents.length) return <MobileWidgetClockInConfirmation clockType="ShiftBegin" />;
  return (
    <button type="button" onClick={() => dispatch(addConsent(consent))}>
      Agree
    </button>
  );
}

test('a consent lets the punch go out by itself, once, and follows it; the punch stands without it', async () => {
  const { api, screen } = await renderInApp(<Question />, 'priya');
  api.conditions = ['500@assessViolations'];
  await screen.getByRole('button', { name: 'Agree' }).click();
  await expect.element(screen.getByText('Your shift has started')).toBeVisible();
  const [punch, ...others] = api.records.workDays['worker-3']?.records.slice(2) ?? [];
  expect(others).toEqual([]);
  const sent = api.requests.filter(({ path }) => path === 'ta/timesheets/assessViolations');
  expect(sent).toMatchObject([
    { body: { records: [{ ...consent, clockRecordId: punch?.clockInRecordId }] } },
  ]);
});
