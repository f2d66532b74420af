import { useRef, useState } from 'react';
import { useInterval } from '../../../core/platform/useInterval';
import { useAppContext } from '../../../core/session/AppContext';
import { relogin } from '../../../core/session/relogin';
import { getEngagementStatus } from '../../person/api/engagementCalls';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';

const POLL_MS = 5000;

/** Asks until the employer has agreed, and then hands the person back to the app's profile page. */
export function useAwaitEngagementApproval(enterpriseId: string) {
  const { quietApi } = useAppContext();
  const leave = useLeaveLoginApp();
  const [isWaiting, setIsWaiting] = useState(true);
  // Slow answers overlap, and only one may lead on.
  const isDone = useRef(false);

  async function check() {
    const status = await getEngagementStatus(quietApi, enterpriseId).catch(() => undefined);
    const isApproved =
      status?.approvalStatus === 'Approved' || status?.addEngagementVerificationStatus === 'Verified';
    if (!isApproved || isDone.current) return;
    isDone.current = true;
    setIsWaiting(false);
    // Also when this call fails: the job is there, and nobody may be stranded here.
    await relogin(quietApi).catch(() => {});
    leave({ toPage: 'profile', hasNewEmployment: true });
  }
  useInterval(check, isWaiting ? POLL_MS : undefined);
}
