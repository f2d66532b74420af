/*
 * Chooses what stands under the e-mail field, and the order of the checks is the rule: a taken
 * address comes first, then a worker engagement, then `isHidden`, and last the plain purpose of
 * the address. The first two offer a link to the sign-in page, and a taken address one to the
 * recovery of login data as well.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText, AuthTextRow } from '../../person/shared/AuthText';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useSignInPage } from '../context/useSignInPage';
import { useHasWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';
import { AppLogoIcon } from '../layout/AppLogoIcon';

interface EmailHintProps {
  /**
   * Suppresses the plain purpose alone: with `isTaken` or an engagement there is still a hint.
   */
  isHidden?: boolean;
  /** Another profile has the address, most likely the person's own. */
  isTaken: boolean;
}

/** What the address is for, or what somebody can do who has a profile already. */
export function EmailHint({ isHidden, isTaken }: EmailHintProps) {
  const { t } = useTexts(['onboard', 'auth']);
  const hasEngagement = useHasWorkerEngagementInfo();
  const navigate = useNavigate();
  const signInPage = useSignInPage();
  // Shared by two of the hints. The key is needed because the link is passed in an array.
  const signInLink = <AuthLinkText key="sign-in" onClick={() => navigate(signInPage)} />;
  if (isTaken) {
    const recoveryLink = <AuthLinkText key="recover" onClick={() => navigate(ForgotLoginInfoRoutes.Main)} />;
    return (
      <Hint as="p" small>
        <Trans
          t={t}
          i18nKey="account-creation.user-already-exists-sign-in"
          components={[signInLink, recoveryLink]}
        />
      </Hint>
    );
  }
  // Has to stand before the check of `isHidden`, or the way to the sign-in would vanish with the
  // plain hint.
  if (hasEngagement) {
    return (
      <HintWithLogo as="p" small>
        <AppLogoIcon size={50} />
        <span>
          <Trans
            t={t}
            i18nKey="instant-pay.if-you-have-an-account-with-tavrin-then-click-here-to-sign-in"
            components={[signInLink]}
          />
        </span>
      </HintWithLogo>
    );
  }
  return isHidden ? null : (
    <Hint as="p" small>
      {t('auth:we-will-use-your-email-to-verify-your')}
    </Hint>
  );
}

/** Stands closer to the address above than to the next field. */
const Hint = styled(AuthText)({ marginBlockEnd: 16 });

/**
 * The sentence and its link share one span, so they stay together beside the logo.
 */
const HintWithLogo = styled(AuthTextRow)({ marginBlockEnd: 16 });
