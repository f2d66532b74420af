import { useTheme } from '@emotion/react';
import { useTexts } from '../../../i18n/useTexts';
import { Icon } from '../../../ui/icons/Icon';
import { OutcomeLine } from './OutcomeLine';

export function ShiftStartedMessage() {
  const { t } = useTexts('clockIn');
  const { colors } = useTheme();
  return (
    <OutcomeLine role="status">
      <Icon color="#fff">
        <circle cx="12" cy="12" r="12" fill={colors.success} stroke="none" />
        <path d="m7 12.5 3.5 3.5L17 8.5" />
      </Icon>
      {t('confirmation-message-shift-started')}
    </OutcomeLine>
  );
}
