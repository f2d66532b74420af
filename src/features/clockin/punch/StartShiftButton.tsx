import type { ComponentProps } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ActionButton } from '../parts/ActionButton';
import { ClockErrorMessage } from '../parts/ClockErrorMessage';
import { ShiftStartedMessage } from '../parts/ShiftStartedMessage';
import type { useConfirmation } from './useConfirmation';

interface StartShiftButtonProps extends ComponentProps<typeof ActionButton> {
  attempt: ReturnType<typeof useConfirmation>;
}

/** Confirms the start of a shift, and says what has become of it. */
export function StartShiftButton({
  attempt: { phase, error, confirm },
  children,
  ...look
}: StartShiftButtonProps) {
  const { t } = useTexts('clockIn');
  if (phase === 'succeeded') return <ShiftStartedMessage />;
  if (phase === 'failed') return <ClockErrorMessage error={error} />;
  return (
    <ActionButton {...look} loading={phase === 'busy'} onClick={confirm}>
      {children ?? t('button-label-confirm')}
    </ActionButton>
  );
}
