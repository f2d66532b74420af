import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ActionButton } from '../parts/ActionButton';
import { ActionPair } from '../parts/ActionPair';
import { ClockErrorMessage } from '../parts/ClockErrorMessage';
import { ClockSuccessMessage } from './ClockSuccessMessage';
import type { Tips } from './readTips';
import type { useChangeStatus } from './useChangeStatus';

interface ChangeStatusActionsProps {
  attempt: ReturnType<typeof useChangeStatus>;
  clockType: ClockType;
  businessId?: string;
  tips?: Tips;
}

/** The button that confirms, or the two that end the question for tips, and what becomes of the punch. */
export function ChangeStatusActions({ attempt, clockType, businessId, tips }: ChangeStatusActionsProps) {
  const { t } = useTexts('clockIn');
  const { phase, error, confirm, sendWithTips } = attempt;
  const isBusy = phase === 'busy';

  if (phase === 'succeeded') return <ClockSuccessMessage clockType={clockType} businessId={businessId} />;
  if (phase === 'failed') return <ClockErrorMessage error={error} />;
  if (!tips) {
    return (
      <ActionButton loading={isBusy} onClick={confirm}>
        {t('button-label-confirm')}
      </ActionButton>
    );
  }
  return (
    <ActionPair>
      <ActionButton variant="outlined" disabled={isBusy} onClick={() => sendWithTips()}>
        {t('button-label-skip')}
      </ActionButton>
      <ActionButton
        loading={isBusy}
        disabled={tips.amount === undefined}
        onClick={() => sendWithTips(tips.amount)}
      >
        {t('button-label-submit')}
      </ActionButton>
    </ActionPair>
  );
}
