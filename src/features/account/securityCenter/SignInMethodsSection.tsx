/*
 * Shows two-step verification and then either the linked social login or the password. The rows
 * don't open anything themselves: they set a value in the security centre's slice, and the section
 * draws the matching dialog or form from it. The data come from the same queries that the page
 * waits for before it draws this section.
 */
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { AppleLogo, GoogleLogo } from '../../person/shared/identityProviderLogos';
import { type ActiveSocialLogin, useGetActiveSocialLoginQuery } from '../api/securityCenterApi';
import { SecuritySectionCard } from '../layout/SecuritySectionCard';
import { useSecurityCenterActions, useSecurityCenterState } from '../state/securityCenterSlice';
import { useIsIdpProfile } from '../state/useIsIdpProfile';
import { ChangePasswordForm } from './ChangePasswordForm';
import { DisconnectIdpDialog } from './DisconnectIdpDialog';
import { SignInRow } from './SignInRow';
import { SwitchedStatus } from './SwitchedStatus';
import { PasswordIcon, TwoStepIcon } from './securityIcons';
import { useTrustedDevices } from './useTrustedDevices';

export function SignInMethodsSection() {
  const { t } = useTexts('securityCenter');
  const { data } = useTrustedDevices();
  // An empty answer means that no social login is linked, and the password row is drawn instead.
  const { data: socialLogin } = useGetActiveSocialLoginQuery();
  const { showChangePasswordModal, idpToDisconnect } = useSecurityCenterState();
  return (
    <SecuritySectionCard
      isFirst
      title={t('how-you-sign-into-tavrin')}
      description={t('make-sure-you-can-always-access-your-google-account-by-keeping-this-info-up-to-date')}
    >
      <SignInRow
        icon={<TwoStepIcon />}
        text={t('2-step-verification')}
        status={<SwitchedStatus isOn={Boolean(data?.is2FAEnabled)} />}
      />
      {socialLogin ? (
        <SocialLoginRow {...socialLogin} />
      ) : (
        <PasswordRow changedLastTime={data?.passwordChangedLastTime} />
      )}
      {idpToDisconnect && <DisconnectIdpDialog idpType={idpToDisconnect} />}
      {showChangePasswordModal && <ChangePasswordForm />}
    </SecuritySectionCard>
  );
}

/**
 * A type other than Google is drawn as Apple, just as in the dialog.
 */
function SocialLoginRow({ idpType }: ActiveSocialLogin) {
  const { t } = useTexts(['securityCenter', 'auth']);
  // Storing the type both opens the dialog and tells it which texts to show.
  const { setIdpToDisconnect } = useSecurityCenterActions();
  const isGoogle = idpType === IdpType.Google;
  return (
    <SignInRow
      icon={isGoogle ? <GoogleLogo /> : <AppleLogo />}
      text={isGoogle ? t('google-single-sign-on') : t('apple-single-sign-on')}
      status={<SwitchedStatus isOn />}
      action={<Button actionLink label={t('auth:disconnect')} onClick={() => setIdpToDisconnect(idpType)} />}
    />
  );
}

/**
 * Without a date the status stays empty. When the password can't be changed, the action is false,
 * for which React draws nothing.
 */
function PasswordRow({ changedLastTime }: { changedLastTime?: string }) {
  const { t } = useTexts('securityCenter');
  const { setShowChangePasswordModal } = useSecurityCenterActions();
  const canChange = useCanChangePassword();
  return (
    <SignInRow
      icon={<PasswordIcon />}
      text={t('password-protection')}
      status={changedLastTime}
      action={
        canChange && (
          <Button actionLink label={t('change-password')} onClick={() => setShowChangePasswordModal(true)} />
        )
      }
    />
  );
}

/** Not with read-only rights, nor where an employer, Google or Apple keeps the sign-in: the password isn't theirs. */
function useCanChangePassword() {
  const { hasPermission } = useAppContext();
  // As long as there is no profile this is false, so the button isn't offered.
  const isEmployeeOwned = Boolean(useCurrentProfile()?.isProfileEmployeeOwned);
  // The hook has to stay first: behind an && it would be skipped in some renders, which React
  // doesn't allow. An employee-owned profile with a password and no read-only right gives true;
  // adding "tavrin.readonly" gives false.
  return !useIsIdpProfile() && isEmployeeOwned && !hasPermission('tavrin.readonly');
}
