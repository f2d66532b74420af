import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { SuccessCheckIcon } from '../../person/shared/pageIcons';
import { AuthTopicPage } from '../layout/AuthTopicPage';

/** Says that an expired password has been changed. One step back, the login page goes on with the session. */
export function PasswordChangedPage() {
  const { t } = useTexts('auth');
  return (
    <AuthTopicPage
      icon={<SuccessCheckIcon />}
      title={t('password-expiration.your-password-has-been-successfully-changed')}
      text={t('password-expiration.use-your-new-password-next-time-you-log-in')}
    >
      <ClassicBigButton purple onClick={() => dispatchIntegrationEvent(INTEGRATION_EVENTS.login.goBack)}>
        {t('global:continue')}
      </ClassicBigButton>
    </AuthTopicPage>
  );
}
