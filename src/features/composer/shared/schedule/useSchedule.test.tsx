/*
 * Runs the schedule hook together with its real buttons, note and dialog in a browser, on a form
 * that holds just the two dates. An output prints both form values, so the tests read what would
 * be sent as well as what people see. The date is fixed, and the business calendar is set to New
 * York, which makes a mix-up of local time and UTC show in the results.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { setBusinessCalendar } from '../../../../core/dates/moment';
import { ExpiryButton } from '../settings/commonSettings';
import { PostNowButton } from './PostNowButton';
import { ScheduleNote } from './ScheduleNote';
import { useSchedule } from './useSchedule';
import { writeSchedule } from './writeSchedule';

beforeAll(() => {
  // Only `Date` is faked. Timers run on, so the interval that looks whether a time has passed
  // still fires.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-10T12:00Z') });
  // West of Greenwich: there, the server's clock is five hours ahead.
  setBusinessCalendar('America/New_York', 0);
  // Vitest runs a function returned from `beforeAll` as the teardown.
  return () => void vi.useRealTimers();
});

function Schedule({ deliveryDate }: { deliveryDate: string | null }) {
  // The default value plays the stored date: the hook goes back to it when "now" is chosen.
  const form = useForm({ defaultValues: { deliveryDate, expiryDate: null } });
  return (
    <FormProvider {...form}>
      <Controls />
    </FormProvider>
  );
}

function Controls() {
  const { choose, postNow, pickExpiry } = useSchedule();
  const [delivery, expiry] = useWatch({ name: ['deliveryDate', 'expiryDate'] });
  return (
    <>
      <PostNowButton id="post" onChange={choose} canSchedule />
      <ExpiryButton pickExpiry={pickExpiry} />
      <ScheduleNote postNow={postNow} />
      <output>{`${delivery} until ${expiry}`}</output>
    </>
  );
}

async function openSchedule(deliveryDate: string | null = null) {
  const { screen } = await renderInApp(<Schedule deliveryDate={deliveryDate} />, 'dana', {
    themeName: 'console',
  });
  const press = (name: string) => userEvent.click(screen.getByRole('button', { name, exact: true }));
  const choose = async (name: string) => {
    await press('More options');
    await userEvent.click(screen.getByRole('menuitem', { name }));
  };
  /** On the next day, the 11th. */
  const pick = async (time?: string) => {
    await userEvent.click(screen.getByRole('gridcell', { name: '11', exact: true }));
    if (time) await userEvent.fill(screen.getByLabelText('Time', { exact: true }), time);
    await press('Save');
  };
  // The notes have the role "status" too, and so has an output by default. The output is rendered
  // after them, hence the last one.
  const chosen = (text: string) => expect.element(screen.getByRole('status').last()).toHaveTextContent(text);
  return { screen, press, choose, pick, chosen };
}

test('a picked time goes out in UTC, until somebody chooses "now"; Cancel leaves what was set', async () => {
  const { screen, press, choose, pick, chosen } = await openSchedule();
  // A locator looks anew at each use, so it can be made before the dialog opens.
  const dialog = screen.getByRole('dialog');
  await choose('Schedule for later');
  // Without a time, saving is refused and the dialog stays open, so the next pick goes on in the
  // same one.
  await pick();
  await expect.element(screen.getByText('Choose a date and a time.')).toBeVisible();
  // 08:00 in New York is 13:00 in UTC.
  await pick('08:00');
  await chosen('2027-03-11T13:00 until null');
  await expect.element(dialog).not.toBeInTheDocument();

  await choose('Schedule for later');
  await press('Cancel');
  await expect.element(dialog).not.toBeInTheDocument();
  await chosen('2027-03-11T13:00 until null');

  await choose('Post now');
  await chosen('null until null');
  // Nothing is stored here, so choosing "later" sets null again until a time is saved. Cancelling
  // therefore leaves "now" in force.
  await choose('Schedule for later');
  await press('Cancel');
  await chosen('null until null');
  await expect.element(screen.getByRole('button', { name: 'Post now' })).toBeEnabled();
});

test('a time that passes while somebody writes means now, and they read so', async () => {
  const { screen, choose, pick, chosen } = await openSchedule();
  await choose('Schedule for later');
  await pick('08:00');
  await chosen('2027-03-11T13:00 until null');
  // The tests share one clock, so it has to go back for those that follow, even if this one fails.
  onTestFinished(() => void vi.setSystemTime('2027-03-10T12:00Z'));
  vi.setSystemTime('2027-03-11T13:01Z');
  await expect.element(screen.getByText('The scheduled time has passed.', { exact: false })).toBeVisible();
  const fields = { deliveryDate: '2027-03-11T13:00', expiryDate: null };
  // With no stored record, a passed date is dropped and the text is published at once.
  expect(writeSchedule(fields)).toMatchObject({ status: 'Published', deliveryDate: null });
  // The stored date has seconds and a zone. Cut to the form's format it equals the field, so the
  // text counts as out already and keeps its date.
  expect(writeSchedule(fields, { deliveryDate: '2027-03-11T13:00:00.000Z' })).toMatchObject(fields);
});

test('the time that the field shows counts for whoever has looked at it', async () => {
  const { screen, press, choose, chosen } = await openSchedule();
  await choose('Schedule for later');
  await userEvent.click(screen.getByRole('gridcell', { name: '11', exact: true }));
  // A click without typing is enough to take the time shown. The expected 12:00 in UTC is 07:00 in
  // New York, the time of the fixed clock.
  await userEvent.click(screen.getByLabelText('Time', { exact: true }));
  await press('Save');
  await chosen('2027-03-11T12:00 until null');
});

test('a text expires when it goes out, at the earliest', async () => {
  const { screen, press, choose, pick, chosen } = await openSchedule('2027-03-11T15:00');
  await press('Add expiration date');
  // Delivery at 15:00 in UTC is 10:00 in New York: 09:59 comes a minute too early, and 10:00 is
  // just allowed.
  await pick('09:59');
  await expect.element(screen.getByText('Choose a later date and time.')).toBeVisible();
  await pick('10:00');
  await chosen('2027-03-11T15:00 until 2027-03-11T15:00');

  const problem = screen.getByText('This would expire before it goes out.', { exact: false });
  await choose('Schedule for later');
  // Moves the delivery to 15:01, a minute past the expiry that was set before.
  await pick('10:01');
  await expect.element(problem).toBeVisible();
  // The stored date is still ahead, so "now" clears the delivery. The expiry then only has to be
  // later than the present.
  await choose('Post now');
  await expect.element(problem).not.toBeInTheDocument();
});

test('what is out already keeps the date on which it went out', async () => {
  const { press, choose, chosen } = await openSchedule('2026-12-01T10:00');
  // The past date isn't cleared when the picker opens, so cancelling has nothing to restore.
  await choose('Schedule for later');
  await press('Cancel');
  await chosen('2026-12-01T10:00 until null');
});
