/*
 * Two hooks that each return a function from a record to translated status text: one for jobs, one
 * for engagements still being asked for. The text hook runs once per component, so the returned
 * functions can be called for each row.
 */
import type { Employment } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import type { EngagementStatusRecord } from '../../person/api/engagementCalls';
import { isSsoOnlyEmployment } from './isSsoOnlyEmployment';

export function useEmploymentStatusText() {
  const { t } = useTexts('profile');
  return (employment: Employment) => {
    // Comes first: a job that also requires onboarding still shows the sign-in text.
    if (isSsoOnlyEmployment(employment)) return t('my-work-profiles.click-to-login-with-sso');
    return employment.requiresOnboarding
      ? t('my-work-profiles.requires-onboarding')
      : t('my-work-profiles.logged-in-to-engagement');
  };
}

/** Says what keeps a person from a new employer, such as the manager's approval. Nothing for an unknown status. */
export function useEngagementStatusText() {
  const { t } = useTexts('onboard');
  return ({ approvalStatus, addEngagementVerificationStatus }: EngagementStatusRecord) => {
    // The approval status wins: "Approved" beside "PendingVerification" gives no text.
    const status = approvalStatus || addEngagementVerificationStatus;
    if (status === 'Pending') return t('waiting-for-manager-approval');
    return status === 'PendingVerification' ? t('please-click-activation-link') : undefined;
  };
}
