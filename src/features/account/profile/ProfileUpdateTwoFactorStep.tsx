import styled from '@emotion/styled';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { OtpTypes } from '../../person/api/twoFactorAuthenticationApi';
import { TwoFactorCodeEntry } from '../../person/shared/oneTimeCode/TwoFactorCodeEntry';
import { CoverPage } from '../layout/CoverPage';

interface ProfileUpdateTwoFactorStepProps {
  profileToBeUpdated: TavrinProfile;
  /** Gets the profile as it is now. */
  onConfirm: (record?: TavrinProfile | null) => void;
  onClose: () => void;
}

/** The server has sent a code, and changes the profile once it is entered. */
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
