import { useTexts } from '../../../i18n/useTexts';
import { ActionButton } from '../parts/ActionButton';
import { ActionPair } from '../parts/ActionPair';
import { ClockErrorMessage } from '../parts/ClockErrorMessage';
import { ClockSuccessMessage } from './ClockSuccessMessage';
import type { Tips } from './readTips';
import { useChangeStatus } from './useChangeStatus';

/** The button that confirms, or the two that end the question for tips, and what becomes of the punch. */
export function ChangeStatusActions({
  tips,
  ...plan
}: Parameters<typeof useChangeStatus>[0] & { tips?: Tips }) {
  const { t } = useTexts('clockIn');
  const { phase, error, confirm, sendWithTips } = useChangeStatus(plan);
  const isBusy = phase === 'busy';

  if (phase === 'succeeded') {
    return <ClockSuccessMessage clockType={plan.clockType} businessId={plan.shift.businessId} />;
  }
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
