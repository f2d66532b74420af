/*
 * Shows what has come of a verification link and lets the person continue from there. The outcome
 * comes from useVerifyEmailByCode: until there is one, progress is shown, 'noAnswer' gives an
 * error page, 'unknown' hands over to the ProcessEmailVerification route, and the rest get a
 * message with one button. That button first lets goOn resume what the person had begun, and close
 * picks a destination itself only when goOn answers false.
 */
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthText } from '../../person/shared/AuthText';
import { EmailIcon, ExpiredLinkIcon, SuccessCheckIcon } from '../../person/shared/pageIcons';
import { LoginErrorPage } from '../app/LoginErrorPage';
import { describeFailure } from '../context/describeFailure';
import { LoginRoutes } from '../context/LoginRoutes';
import { useIsEmailUpdatingProgress } from '../context/LoginStateContext';
import { useIsRereruzIdaEnrolment } from '../context/useWorkerEngagementInfo';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { PageProgress } from '../layout/PageProgress';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useGoOnVerified } from './useGoOnVerified';
import { useVerifyEmailByCode } from './useVerifyEmailByCode';

/**
 * The page behind the link of a verification e-mail. People who have confirmed their address elsewhere come here, too.
 */
export function VerifyEmailByCodePage() {
  const { t } = useTexts('global');
  const { sessionId, employments = [] } = useAppState();
  const goOn = useGoOnVerified();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();
  const verification = useVerifyEmailByCode(({ query }) => goOn(query));
  const { link, outcome, hasJoinedEmployer, verify, failure } = verification;
  const isEmailUpdating = useIsEmailUpdatingProgress();
  usePageTitle('');

  // The order of the checks matters: something begun earlier wins, then a missing session leads to
  // the login page. With a session, AddEmployment is left for a new profile that has joined no
  // employer and has no employments. So isNewProfile true with an empty list goes there, while a
  // single employment is enough to leave the login app.
  function close() {
    // When goOn answers true it has already navigated or left, and another navigation from here
    // would compete with it.
    if (goOn(link.query)) return undefined;
    if (!sessionId) return navigate(LoginRoutes.Login, { replace: true });
    if (hasJoinedEmployer || !link.isNewProfile || employments.length) return leave();
    return navigate(LoginRoutes.AddEmployment, { replace: true, state: { canSkip: true } });
  }

  // Passing verify as the reload lets the person repeat the attempt without opening the e-mail
  // again.
  if (outcome === 'noAnswer') {
    return <LoginErrorPage message={describeFailure(failure?.error)} reload={verify} />;
  }
  if (!outcome) return <PageProgress />;
  // Replacing the history entry keeps the back button from returning to this redirect.
  if (outcome === 'unknown') return <Navigate to={LoginRoutes.ProcessEmailVerification} replace />;
  return (
    <AuthPageLayout>
      <AuthPageContent id="verify-email-by-code-page" data-testid="verify-email-by-code">
        {outcome === 'expired' ? (
          <Expired />
        ) : (
          <Verified isNewProfile={link.isNewProfile && !isEmailUpdating} />
        )}
        <ClassicBigButton
          purple
          id="verify-email-by-code-continue-button"
          data-testid="continue"
          onClick={close}
        >
          {t('continue')}
        </ClassicBigButton>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

function Expired() {
  const { t } = useTexts('onboard');
  return (
    <>
      <ExpiredLinkIcon />
      <AuthText as="h1" data-testid="email-expired-title">
        <b>{t('verification-failed')}</b>
      </AuthText>
      <AuthText as="p">{t('your-email-verification-link-has-expired')}</AuthText>
    </>
  );
}

/**
 * The caller passes false for an older profile, and also while an e-mail update is in progress,
 * even if the link itself looks like one for a new profile. The text then speaks of an updated
 * address instead of a created or upgraded profile.
 */
function Verified({ isNewProfile }: { isNewProfile: boolean }) {
  const { t } = useTexts('onboard');
  const isInstantPayEnrolment = useIsRereruzIdaEnrolment();
  if (!isNewProfile) {
    return (
      <>
        <EmailIcon />
        <AuthText as="h1" data-testid="email-updated-title">
          {t('update-email-verification')}
        </AuthText>
      </>
    );
  }
  return (
    <>
      <SuccessCheckIcon />
      <AuthText as="h1" data-testid="tavrin-profile-created-title">
        <b>
          {isInstantPayEnrolment
            ? t('you-have-successfully-upgraded-profile')
            : t('you-have-successfully-created-profile')}
        </b>
      </AuthText>
    </>
  );
}
