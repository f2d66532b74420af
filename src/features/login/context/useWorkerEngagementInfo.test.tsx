/*
 * Renders both worker hooks under a hand-made login state and compares the pair of answers with a
 * table of cases. The rows that have info change at most one field of the same unconfirmed worker,
 * so a failing row points at the condition behind it.
 */
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { WorkerEngagementInfo } from './LoginState';
import { LoginStateContext } from './LoginStateContext';
import { useIsRereruzIdaEnrolment, useNeedsSsoProfileEmailVerification } from './useWorkerEngagementInfo';

const unconfirmed: WorkerEngagementInfo = {
  isSSO: true,
  hasTavrinProfile: true,
  emailVerificationStatus: 'ProfileEmailPendingVerification',
};

// The mere presence of hasTavrinPayEnrolled, even as false, makes an enrolment, while only the
// value true takes away the need to confirm the address.
test.each([
  { info: undefined, enrols: false, confirms: false },
  { info: unconfirmed, enrols: false, confirms: true },
  { info: { ...unconfirmed, hasTavrinPayEnrolled: false }, enrols: true, confirms: true },
  { info: { ...unconfirmed, hasTavrinPayEnrolled: true }, enrols: true, confirms: false },
  { info: { ...unconfirmed, isSSO: false }, enrols: false, confirms: false },
])('$info: enrols $enrols, confirms an address $confirms', async ({ info, enrols, confirms }) => {
  const context = {
    state: { workerEngagementInfo: info },
    update: () => {},
    reset: () => {},
    leaveAttempt: () => {},
  };
  const { result } = await renderHook(
    () => [useIsRereruzIdaEnrolment(), useNeedsSsoProfileEmailVerification()],
    { wrapper: ({ children }) => <LoginStateContext value={context}>{children}</LoginStateContext> },
  );
  expect(result.current).toEqual([enrols, confirms]);
});
