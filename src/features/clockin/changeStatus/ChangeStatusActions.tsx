/*
 * Offers the buttons that move a punch on, and hands PunchControls the message for its success.
 * Whether the punch has `sendWithTips` decides between the single button and the pair for tips.
 * While the punch is under way, no second one should start, so the buttons show as loading or
 * disabled.
 */
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ActionButton } from '../parts/ActionButton';
import { ActionPair } from '../parts/ActionPair';
import { PunchControls } from '../punch/PunchControls';
import { ClockSuccessMessage } from './ClockSuccessMessage';
import type { Tips } from './readTips';
import type { useChangeStatus } from './useChangeStatus';

interface ChangeStatusActionsProps {
  punch: ReturnType<typeof useChangeStatus>;
  clockType: ClockType;
  businessId?: string;
  tips: Tips;
}

/** The button that confirms, or the two that end the question for tips, and what becomes of the punch. */
export function ChangeStatusActions({ punch, clockType, businessId, tips }: ChangeStatusActionsProps) {
  const { t } = useTexts('clockIn');
  // `sendWithTips` without an amount means skipping, hence the arrow function there: passed
  // directly, it would take the click event for the amount. Submitting waits only for an amount
  // that isn't undefined, so 0 can be sent.
  const { isUnderWay, confirm, sendWithTips } = punch;
  return (
    <PunchControls success={<ClockSuccessMessage clockType={clockType} businessId={businessId} />}>
      {sendWithTips ? (
        <ActionPair>
          <ActionButton variant="outlined" disabled={isUnderWay} onClick={() => sendWithTips()}>
            {t('button-label-skip')}
          </ActionButton>
          <ActionButton
            loading={isUnderWay}
            disabled={tips.amount === undefined}
            onClick={() => sendWithTips(tips.amount)}
          >
            {t('button-label-submit')}
          </ActionButton>
        </ActionPair>
      ) : (
        <ActionButton loading={isUnderWay} onClick={confirm}>
          {t('button-label-confirm')}
        </ActionButton>
      )}
    </PunchControls>
  );
}
