import styled from '@emotion/styled';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useAppState, useTavrinProfile } from '../../../core/session/AppContext';
import { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { useGetTavrinPayStateQuery } from '../api/tavrinPayApi';
import { LoginRoutes } from '../context/LoginRoutes';
import { AppLogoIcon } from '../layout/AppLogoIcon';
import { AuthLinkText } from '../layout/AuthLinkText';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AuthText } from '../layout/AuthText';
import { BottomBar } from '../layout/BottomBar';
import { NotNowLink } from '../layout/NotNowLink';
import { PageProgress } from '../layout/PageProgress';
import payPicture from '../pictures/pay.svg';
import { TERMS_OF_SERVICE_URL } from '../shared/instantPayPartner';
import { useOpenLink } from '../shared/useOpenLink';
import { LinkIcon, PartnerLogoIcon } from './connectIcons';
import { SharedDetails } from './SharedDetails';
import { useChangeEmail } from './useChangeEmail';
import { useConnectDetails } from './useConnectDetails';
import { useDeclineInstantPay } from './useDeclineInstantPay';
import { useEngagementInUse } from './useEngagementInUse';
import { useNamePartner } from './useNamePartner';

/** Says what instant pay's partner gets to know, and asks whether the worker agrees. */
export function RereruzIdaConnectPage() {
  const { t } = useTexts('onboard');
  const { enterpriseData } = useAppState();
  const { country, state } = useTavrinProfile();
  const { data: payState, isLoading: isPayStateLoading, isError, refetch } = useGetTavrinPayStateQuery('');
  const namePartner = useNamePartner();
  const openLink = useOpenLink();
  const navigate = useNavigate();
  const engagement = useEngagementInUse();
  const details = useConnectDetails();
  const editEmail = useChangeEmail();
  const { isDeclining, decline } = useDeclineInstantPay();
  const [hasConfirmed, setHasConfirmed] = useState(false);
  const { consent } = details;
  const needsConfirmation = Boolean(consent?.maskedBankAccountInformation);
  usePageTitle(enterpriseData?.displayName ?? t('instant-pay.page-title'));
  if (details.isLoading) return <PageProgress />;

  const isComplete = consent && country && state && (hasConfirmed || !needsConfirmation);
  const reload = () => {
    if (details.hasFailed) details.reload();
    if (isError) refetch();
  };
  const agree = () =>
    navigate(LoginRoutes.TwoFactorAuthenticationNew, {
      state: {
        appId: payState?.app?.externalAppId ?? '',
        subscriptionStatus: EngagementStatus.ActivationInProgress,
      },
    });
  return (
    <AuthPageLayout asideType="information-rereruzida" asidePicture={payPicture}>
      <AuthPageContent id="instant-pay-connect-page">
        <Logos>
          <AppLogoIcon size={32} />
          <LinkIcon size={20} />
          <PartnerLogoIcon isStream={payState?.showStreamInfo} />
        </Logos>
        <AuthText as="h1">
          <b>{namePartner(t('instant-pay.share-with-wage-stream'))}</b>
        </AuthText>
        {details.hasFailed || isError ? (
          <ErrorView height="auto" message={t('global:error-while-trying-process-request')} reload={reload} />
        ) : (
          <SharedDetails {...details} engagement={engagement} editEmail={editEmail} />
        )}
        {needsConfirmation && (
          <LabeledCheckbox
            label={namePartner(t('instant-pay.legal-notes'))}
            checked={hasConfirmed}
            onChange={setHasConfirmed}
          />
        )}
        <BottomBar>
          {TERMS_OF_SERVICE_URL && (
            <AuthText as="p" medium>
              <AuthLinkText onClick={() => openLink(TERMS_OF_SERVICE_URL)}>
                {t('instant-pay.link-to-tavrin-terms')} <LinkIcon />
              </AuthLinkText>
            </AuthText>
          )}
          <ClassicBigButton
            purple
            autoFocus
            id="TVE_qell_goto-wagestream_button"
            disabled={!isComplete || isPayStateLoading || isError}
            onClick={agree}
          >
            {namePartner(t('instant-pay.agree'))}
          </ClassicBigButton>
          <NotNowLink id="TVE_qell_goto-wagestream-cancel_button" disabled={isDeclining} onClick={decline}>
            {t('instant-pay.not-now')}
          </NotNowLink>
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

const Logos = styled.div(({ theme }) => ({ ...theme.flexCenter, gap: 30 }));
