import { useTexts } from '../../../i18n/useTexts';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { ClockInIcon } from '../../timekeeping/shared/ClockInIcon';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { LiveClockTime } from '../time/LiveClockTime';
import { StatusButton } from './StatusButton';
import { ClockLabel, StatusRow } from './statusLayout';

/** Before the shift: the time, and the way in. */
export function ClockInPanel({ onStatusChange }: { onStatusChange: (clockType: ClockType) => void }) {
  const { t } = useTexts('clockIn');
  return (
    <StatusRow>
      <div>
        <HiddenText as="h1">{t('confirmation-title-confirm-clock-in')}</HiddenText>
        <ClockLabel>{t('label-current-time')}</ClockLabel>
        <LiveClockTime />
      </div>
      <StatusButton
        icon={ClockInIcon}
        caption={t('button-label-below-clock-in')}
        onClick={() => onStatusChange('ShiftBegin')}
      />
    </StatusRow>
  );
}
