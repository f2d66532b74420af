/*
 * Checks which calls useFinishOnboarding sends for different jobs, and in which order. A small
 * button component runs the hook, and its label shows whether the promise was fulfilled or
 * rejected. Each row changes the job in the login reply, and the recorded POST requests are
 * compared with the expected ones.
 */
import { HttpResponse } from 'msw';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { describeLogin, person } from '../../../../dev/records/people';
import type { Employment } from '../../../core/session/sessionRecords';
import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import { useFinishOnboarding } from './useFinishOnboarding';

function FinishButton() {
  const finish = useFinishOnboarding();
  // The hook reads the job at render time. Pressed before the job is there, it would send nothing
  // and still report success, so the button stays disabled until then.
  const hasJob = Boolean(useCurrentSessionEmployment());
  const [outcome, setOutcome] = useState('Finish');
  const press = () =>
    finish().then(
      () => setOutcome('Done'),
      () => setOutcome('Failed'),
    );
  return (
    <button type="button" disabled={!hasJob} onClick={press}>
      {outcome}
    </button>
  );
}

/**
 * RereruzIda is done and not required, so its name must be missing from the records sent.
 */
const features = [
  { name: 'Schedule', requiresOnboarding: true },
  { name: 'RereruzIda', onboarded: true },
  { name: 'FrontlineCommunications', requiresOnboarding: true },
];

// In the last row the first call is refused, so the second must not follow although two features
// are open.
test.each<{ job: Partial<Employment>; isRefused?: boolean; sent: object[] }>([
  { job: {}, sent: [] },
  { job: { requiresOnboarding: true }, sent: [{ path: 'worker/me/onboard' }] },
  {
    job: { requiresOnboarding: true, dynamicOnboardingList: features },
    sent: [
      { path: 'worker/me/onboard' },
      { path: 'worker/dynamicOnboard', body: { records: ['Schedule', 'FrontlineCommunications'] } },
    ],
  },
  {
    job: { requiresOnboarding: true, dynamicOnboardingList: features },
    isRefused: true,
    sent: [{ path: 'worker/me/onboard' }],
  },
])('a worker with $job is done after $sent.length calls', async ({ job, isRefused, sent }) => {
  const login = describeLogin(person(2, 'Luis', 'Ortega', 'Baker'));
  // Changes the job before rendering, since the relogin reply below hands out this same object.
  Object.assign(login.userAccountQueryResponse.employments[0] ?? {}, job);
  const { api } = await renderInApp(<FinishButton />, 'luis', {}, (standIn) => {
    standIn.override(
      rest.get('authentication/relogin', () => HttpResponse.json(login)),
      rest.post('worker/:part', () => HttpResponse.json({})),
      rest.post('worker/me/onboard', () => HttpResponse.json({}, { status: isRefused ? 500 : 200 })),
    );
  });
  await page.getByRole('button', { name: 'Finish' }).click();
  await expect.element(page.getByText(isRefused ? 'Failed' : 'Done')).toBeVisible();
  // For arrays, toMatchObject compares the length too, so an extra call fails the row.
  expect(api.requests.filter(({ method }) => method === 'POST')).toMatchObject(sent);
});
