/*
 * Joins the confirm button to the state of the punch: `PunchControls` decides whether the button,
 * the reason of a failure or the success message is seen. It must stand below a `PunchProvider`.
 */
import type { ComponentProps } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ActionButton } from '../parts/ActionButton';
import { ShiftStartedMessage } from '../parts/ShiftStartedMessage';
import { PunchControls } from './PunchControls';
import { usePunchContext } from './PunchProvider';

/** Confirms the start of a shift, and says what has become of it. */
export function StartShiftButton({ children, ...button }: ComponentProps<typeof ActionButton>) {
  const { t } = useTexts('clockIn');
  const { isUnderWay } = usePunchContext();
  // `loading` comes after the spread props, so the state of the punch wins over a caller's value.
  return (
    <PunchControls success={<ShiftStartedMessage />}>
      <ActionButton {...button} loading={isUnderWay}>
        {children ?? t('button-label-confirm')}
      </ActionButton>
    </PunchControls>
  );
}
