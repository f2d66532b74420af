import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { InfoIcon } from '../../../ui/icons/InfoIcon';
import { Tooltip } from '../../../ui/labels/Tooltip';
import { touchArea } from '../../../ui/theme/touchArea';

/** "Notifications", with a mark that explains what people agree to. */
export function ConsentTitle() {
  const { t } = useTexts('notificationsCenter');
  const isConsole = useIsConsole();
  return (
    <>
      {t('notifications')}
      <Tooltip
        placement={isConsole ? 'right' : 'bottom'}
        maxWidth="300px"
        shownMs={15_000}
        // On the console it would show under the mouse alone, and whoever walks with the keys has none.
        disableFocusListener={!isConsole}
        content={
          <>
            <b>{t('notification-center-consent')}</b>
            <br />
            {t('notifications-consent-message')}
          </>
        }
        target={
          <Mark aria-label={t('notification-center-consent')}>
            <InfoIcon size={16} color="#637381" />
          </Mark>
        }
      />
    </>
  );
}

const Mark = styled(PlainButton)({
  ...touchArea,
  marginInlineStart: 6,
  verticalAlign: 'middle',
  lineHeight: 0,
});
