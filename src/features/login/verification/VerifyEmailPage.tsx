/*
 * Keeps the person on a waiting page until their address is confirmed, and lets them send the link
 * again meanwhile. usePollVerification hands the server's answers to processLoginResponse, and
 * useEmailVerifiedRedirect reacts to the status in the profile, so the two meet only in the shared
 * session state. useVerificationEmail holds the form's state, which the page passes on whole and
 * from which it takes the address for its text. Without a session the page leads to the login
 * route.
 */
import styled from '@emotion/styled';
import { Navigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { getApiBase } from '../../../core/rest/apiBase';
import { useAppContext, useHasSession } from '../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useTexts } from '../../../i18n/useTexts';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { AuthText } from '../../person/shared/AuthText';
import { SuccessCheckIcon } from '../../person/shared/pageIcons';
import { LoginRoutes } from '../context/LoginRoutes';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { useHasWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AuthPageMode } from '../layout/AuthPageMode';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useOnceWhen } from '../session/useOnceWhen';
import { useEmailVerifiedRedirect } from './useEmailVerifiedRedirect';
import { usePollVerification } from './usePollVerification';
import { useVerificationEmail } from './useVerificationEmail';
import { VerificationEmailForm } from './VerificationEmailForm';

interface VerifyEmailPageProps {
  /** For an address that can't be changed here: the identity provider has named it. */
  hideEmailInput?: boolean;
  /**
   * EMBEDDED makes polling pass on only an answer that says verified, and leaves out the redirect
   * that would follow it.
   */
  mode?: AuthPageMode;
}

/** Waits until the person has followed the link in the e-mail. */
export function VerifyEmailPage({ hideEmailInput, mode }: VerifyEmailPageProps) {
  const { t } = useTexts('onboard');
  const { isConsole } = useAppContext();
  const hasSession = useHasSession();
  const hasEngagement = useHasWorkerEngagementInfo();
  const leave = useLeaveLoginApp();
  const verification = useVerificationEmail();
  const isEmbedded = mode === AuthPageMode.EMBEDDED;
  usePageTitle('');
  useBackup();
  usePollVerification(isEmbedded);
  useEmailVerifiedRedirect(isEmbedded);
  // Has to stay below the hooks: React needs the same ones to run on each render, also when the
  // session ends while the page is open.
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;

  const { address } = verification;
  // Leaving early is offered only to somebody with an engagement. The arrow functions keep the
  // click event away from leave, which takes options such as toPage as its argument.
  return (
    <AuthPageLayout mode={mode} onBack={hasEngagement ? () => leave() : undefined}>
      {hasEngagement && !isConsole && <CornerButton onClick={() => leave()} />}
      <AuthPageContent id="verify-email-page" data-testid="verify-email">
        <SuccessCheckIcon />
        <AuthText as="h1">
          <b>{t('almost-there-please-verify-your-email')}</b>
        </AuthText>
        <AuthText as="p">
          {hideEmailInput
            ? t('verification-email-has-been-sent-to-x', { email: address })
            : t('verification-email-has-been-sent', { email: address })}
        </AuthText>
        <VerificationEmailForm {...verification} hideEmailInput={hideEmailInput} />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/**
 * Sets the prop in a component of its own, so the route table can name it like the other pages.
 */
export const VerifyIdpEmailPage = () => <VerifyEmailPage hideEmailInput />;

/** The person may leave for the inbox: the host keeps what it needs to open this page again. */
function useBackup() {
  const { appState } = useAppContext();
  const { name } = useEnterpriseProfile() ?? {};
  // Held back until there is a session id, because the backup carries it.
  useOnceWhen(Boolean(appState.sessionId), () => {
    // Without a name, the one stored before stays as it is. The event still goes out then, with
    // selectedEnterpriseName undefined.
    if (name) appKeyValueStore2.set(StorageKey.SelectedEnterprise, name);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.backupModuleState, {
      sessionId: appState.sessionId,
      selectedEnterpriseName: name,
      apiPath: getApiBase(appState),
      tavrinProfileApi: appState.profile?.tavrinProfileApi,
    });
  });
}

/**
 * Logical insets put the button at the start edge, so it changes sides in right-to-left text.
 */
const CornerButton = styled(CloseButton)({ position: 'fixed', insetBlockStart: 8, insetInlineStart: 8 });
