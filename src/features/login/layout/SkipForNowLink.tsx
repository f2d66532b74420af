import { useTexts } from '../../../i18n/useTexts';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';

/** Without an action of its own it leaves the sign-in app. */
export function SkipForNowLink({ onClick }: { onClick?: () => void }) {
  const { t } = useTexts('onboard');
  const leave = useLeaveLoginApp();
  return (
    <AuthLinkText data-testid="skip-for-now" onClick={() => (onClick ? onClick() : leave())}>
      {t('tavrin-profile-advert.skip-for-now')}
    </AuthLinkText>
  );
}
