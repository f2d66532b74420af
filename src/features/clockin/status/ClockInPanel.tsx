import { useTexts } from '../../../i18n/useTexts';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { ClockInIcon } from '../../timekeeping/shared/ClockInIcon';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';
import { StatusButton } from './StatusButton';
import { StatusRow } from './statusLayout';

interface ClockInPanelProps {
  /** Of the place where the worker is to clock in. */
  timeZone?: string;
  onStatusChange: (clockType: ClockType) => void;
}

/** Before a shift: the time, and the button that clocks in. */
export function ClockInPanel({ timeZone, onStatusChange }: ClockInPanelProps) {
  const { t } = useTexts('clockIn');
  return (
    <StatusRow>
      <div>
        <HiddenText as="h1">{t('confirmation-title-confirm-clock-in')}</HiddenText>
        <CurrentTimeDisplay timeZone={timeZone} textAlign="start" pairFontSize="1.7rem" />
      </div>
      <StatusButton
        icon={ClockInIcon}
        caption={t('button-label-below-clock-in')}
        onClick={() => onStatusChange('ShiftBegin')}
      />
    </StatusRow>
  );
}
