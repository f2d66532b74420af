import { useNavigate } from 'react-router';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { usePunchContext } from '../punch/PunchProvider';
import { useConsentRecordBuilder } from '../punch/useAddConsent';
import { useSubmitConsents } from '../punch/useSubmitConsents';
import type { ConsentRecord } from '../state/consentsSlice';

/** Ends the action without a punch. The server hears of it as soon as it can be reached. */
export function useDeclineConsent() {
  const navigate = useNavigate();
  const buildRecord = useConsentRecordBuilder();
  const { submit, isLoading } = useSubmitConsents();
  const { answer } = usePunchContext();
  return {
    isLoading,
    async decline(type: ConsentRecord['type'], initiatorType?: ConsentRecord['initiatorType']) {
      await submit(buildRecord(type, 'Decline', initiatorType));
      navigate(ClockInRoute.Cancelled);
      answer(false);
    },
  };
}
