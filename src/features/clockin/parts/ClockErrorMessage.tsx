import { useTheme } from '@emotion/react';
import { useTexts } from '../../../i18n/useTexts';
import { Icon } from '../../../ui/icons/Icon';
import { OutcomeLine } from './OutcomeLine';

/** Why a punch has failed. Without a reason it says that something went wrong. */
export function ClockErrorMessage({ error }: { error?: string }) {
  const { t } = useTexts('clockIn');
  const { colors } = useTheme();
  return (
    <OutcomeLine role="alert">
      <Icon color={colors.errorColor}>
        <path d="M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20M8.5 8.5l7 7M15.5 8.5l-7 7" />
      </Icon>
      {error || t('error-message-something-went-wrong')}
    </OutcomeLine>
  );
}
