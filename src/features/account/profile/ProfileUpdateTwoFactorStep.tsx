import styled from '@emotion/styled';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { OtpTypes } from '../../person/api/twoFactorAuthenticationApi';
import { TwoFactorCodeEntry } from '../../person/shared/oneTimeCode/TwoFactorCodeEntry';
import { CoverPage } from '../layout/CoverPage';

interface ProfileUpdateTwoFactorStepProps {
  profileToBeUpdated: TavrinProfile;
  /** Gets the profile with the change, if the server's answer holds it. */
  onConfirm: (record?: TavrinProfile | null) => void;
  onClose: () => void;
}

/** Asks for the code that the server has sent. The server changes the profile once the code is right. */
export function ProfileUpdateTwoFactorStep(props: ProfileUpdateTwoFactorStepProps) {
  const { t } = useTexts('auth');
  return (
    <CoverPage label={t('2FA.two-factor-authentication')} onClose={props.onClose}>
      <Content>
        <TwoFactorCodeEntry
          otpType={OtpTypes.ProfileUpdate}
          customTavrinProfileDetails={props.profileToBeUpdated}
          codeSentToEmailText={t('2FA.in-order-to-change-your-email-please-confirm-code-we-sent')}
          codeSentToSmsText={t('2FA.in-order-to-change-your-email-please-confirm-code-we-sent-to-your-phone')}
          onSuccess={({ record }) => props.onConfirm(record)}
        />
      </Content>
    </CoverPage>
  );
}

const Content = styled.div({ width: 'min(100%, 400px)', margin: 'auto', padding: '48px 16px' });
