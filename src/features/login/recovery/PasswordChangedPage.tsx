import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { SuccessCheckIcon } from '../shared/pageIcons';

/** The session is there: the login page, one step back, goes on with it. */
export function PasswordChangedPage() {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  return (
    <AuthTopicPage
      icon={<SuccessCheckIcon />}
      title={t('password-expiration.your-password-has-been-successfully-changed')}
      text={t('password-expiration.use-your-new-password-next-time-you-log-in')}
    >
      <ClassicBigButton purple onClick={() => navigate(-1)}>
        {t('global:continue')}
      </ClassicBigButton>
    </AuthTopicPage>
  );
}
