/*
 * Gathers the consent details, the pay state and the profile, and lets the worker agree only once
 * these are loaded and complete. The field dialogs change the profile while the page stays
 * mounted. On its own, the page navigates to two-factor authentication or declines through a hook;
 * embedded, it calls next or cancel instead. A failed query replaces the details with an error and
 * blocks agreeing, but not declining.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useAppState, useHasSession, useTavrinProfile } from '../../../core/session/AppContext';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { coverTap } from '../../../ui/navigation/guardTaps';
import { useGetTavrinPayStateQuery } from '../../person/api/tavrinPayApi';
import { AuthText } from '../../person/shared/AuthText';
import { describePhone } from '../../person/shared/usePhoneVerificationStatus';
import { LoginRoutes } from '../context/LoginRoutes';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AuthPageMode } from '../layout/AuthPageMode';
import { BottomBar } from '../layout/BottomBar';
import { NotNowLink } from '../layout/NotNowLink';
import { PageProgress } from '../layout/PageProgress';
import payPicture from '../pictures/pay.svg';
import { DarkLogoCircleIcon, LinkIcon, PartnerLogoIcon } from './connectIcons';
import { SharedDetails } from './SharedDetails';
import { TermsLine } from './TermsLine';
import { useConfirmEmail } from './useConfirmEmail';
import { useConnectDetails } from './useConnectDetails';
import { useDeclineInstantPay } from './useDeclineInstantPay';
import { useEngagementInUse } from './useEngagementInUse';
import { useFieldDialogs } from './useFieldDialogs';
import { useNamePartner } from './useNamePartner';

interface RereruzIdaConnectPageProps {
  mode?: AuthPageMode;
  /** For a worker of whom the sign-in app has been told nothing. */
  workerEngagementInfo?: WorkerEngagementInfo;
  /** Embedded, the page leaves these steps to the screen around it: the worker agrees, … */
  next?: () => void;
  /** … declines, … */
  cancel?: () => void;
  /** … or has changed the e-mail address. */
  confirmEmail?: (changed: TavrinProfile) => void;
}

/** Says what instant pay's partner gets to know, and asks whether the worker agrees. */
export function RereruzIdaConnectPage({
  mode,
  workerEngagementInfo,
  next,
  cancel,
  confirmEmail,
}: RereruzIdaConnectPageProps) {
  const { t } = useTexts('onboard');
  const { enterpriseData } = useAppState();
  const hasSession = useHasSession();
  const profile = useTavrinProfile();
  const { email, country, state } = profile;
  // While this loads the page is already shown, with the agree button disabled. Loading details,
  // by contrast, put a progress view in place of the whole page.
  const { data: payState, isLoading: isPayStateLoading, isError, refetch } = useGetTavrinPayStateQuery('');
  const namePartner = useNamePartner();
  const navigate = useNavigate();
  const engagement = useEngagementInUse(workerEngagementInfo);
  const details = useConnectDetails();
  const leaveToConfirmEmail = useConfirmEmail();
  // A caller that passes confirmEmail takes over what follows a changed address; otherwise the
  // page leaves by itself. isOpen is split off because only the page needs it, and the rest goes
  // to SharedDetails.
  const { isOpen: isEditing, ...dialogs } = useFieldDialogs(confirmEmail ?? leaveToConfirmEmail);
  const { isDeclining, decline } = useDeclineInstantPay();
  const { consent } = details;
  const account = consent?.maskedBankAccountInformation;
  // Without a masked account there is nothing to confirm, so the checkbox is left out and doesn't
  // count towards completeness.
  const needsConfirmation = Boolean(account);
  // Their word is for the account that they have seen: another one may come while the page is open.
  const [confirmedAccount, setConfirmedAccount] = useState<string>();
  // Comparing accounts instead of keeping a flag makes the tick lapse by itself: ticked for an
  // account ending in 12, the box is clear again once the consent names one ending in 34.
  const hasConfirmed = confirmedAccount === account;
  usePageTitle(enterpriseData?.displayName || t('instant-pay.page-title'));
  // The early returns have to stay below the hooks, which must run in the same order on each
  // render.
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  if (details.isLoading) return <PageProgress mode={mode} />;

  const isEmbedded = mode === AuthPageMode.EMBEDDED;
  // A country alone is enough where no state is needed. With needsState true, a country and an
  // empty state leave the page incomplete.
  const hasPlace = country && (state || !details.needsState);
  // This may hold an empty string or undefined instead of false, so use it only as a condition.
  const isComplete = consent && email && hasPlace && (hasConfirmed || !needsConfirmation);
  const hasFailed = details.hasFailed || isError;
  // Two queries can fail independently, and only those that did are repeated.
  const reload = () => {
    if (details.hasFailed) details.reload();
    if (isError) refetch();
  };
  function enrol() {
    // These workers type their code on the next page. Others choose there first where it goes.
    if (describePhone(profile).isPhonePendingVerification) holdKeyboard();
    // The button waits for the pay state, so an empty appId means that the state names no app, not
    // that it is still loading.
    navigate(LoginRoutes.TwoFactorAuthenticationNew, {
      state: {
        appId: payState?.app?.externalAppId ?? '',
        subscriptionStatus: EngagementStatus.ActivationInProgress,
      },
    });
  }
  return (
    <AuthPageLayout mode={mode} asideType="information-rereruzida" asidePicture={payPicture}>
      {/* Embedded, a dialog hides the page. It keeps its place, and the focus returns to its button. */}
      <AuthPageContent
        id="instant-pay-connect-page"
        style={{ opacity: isEmbedded && isEditing ? 0 : undefined }}
      >
        <Logos>
          <DarkLogoCircleIcon size={32} />
          <LinkIcon size={20} />
          <PartnerLogoIcon isStream={payState?.showStreamInfo} />
        </Logos>
        <AuthText as="h1">
          <b>{namePartner(t('instant-pay.share-with-wage-stream'))}</b>
        </AuthText>
        {hasFailed ? (
          <ErrorView height="auto" message={t('global:error-while-trying-process-request')} reload={reload} />
        ) : (
          <SharedDetails {...details} {...dialogs} engagement={engagement} />
        )}
        {needsConfirmation && !hasFailed && (
          <LabeledCheckbox
            label={<LegalNotes>{namePartner(t('instant-pay.legal-notes'))}</LegalNotes>}
            checked={hasConfirmed}
            onChange={(isChecked) => setConfirmedAccount(isChecked ? account : undefined)}
          />
        )}
        <BottomBar>
          <TermsLine textAlign={isEmbedded ? 'start' : 'center'} />
          <ClassicBigButton
            purple
            autoFocus
            id="TVE_qell_goto-wagestream_button"
            disabled={!isComplete || isPayStateLoading || hasFailed}
            onClick={() => (isEmbedded ? leaveBy(next) : enrol())}
          >
            {namePartner(t('instant-pay.agree'))}
          </ClassicBigButton>
          <NotNowLink
            id="TVE_qell_goto-wagestream-cancel_button"
            disabled={isDeclining}
            onClick={() => (isEmbedded ? leaveBy(cancel) : decline())}
          >
            {t('instant-pay.not-now')}
          </NotNowLink>
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** Covers a second tap: the screen around the page may need a moment to take it away. */
function leaveBy(step?: () => void) {
  // The cover comes first, so it is in place before the caller's step runs. Without a step, the
  // tap does nothing more.
  coverTap();
  step?.();
}

const Logos = styled.div(({ theme }) => ({ ...theme.flexCenter, gap: 30 }));

/**
 * The width limit makes the notes wrap beside the checkbox.
 */
const LegalNotes = styled.span({
  maxWidth: 298,
  marginInlineStart: 8,
  fontSize: '0.8125rem',
  lineHeight: 1.4,
});
