/*
 * Presents the benefits of instant pay and decides where the worker goes next. Continuing either
 * opens a prompt over the page, when a profile email is needed, or stores a page title in the
 * shared login state and navigates on: to connecting if a Tavrin profile exists, otherwise to
 * enhancing the profile. Declining asks for confirmation before the login app is left. When the
 * verification hook asks for it, the page redirects to email verification instead of rendering.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { BanknoteIcon } from '../../../ui/icons/BanknoteIcon';
import { AuthText } from '../../person/shared/AuthText';
import { EnterpriseLogoBox } from '../../person/shared/EnterpriseLogoBox';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import {
  useNeedsSsoProfileEmailVerification,
  useWorkerEngagementInfo,
} from '../context/useWorkerEngagementInfo';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BottomBar } from '../layout/BottomBar';
import { NotNowLink } from '../layout/NotNowLink';
import payPicture from '../pictures/pay.svg';
import { ProfileEmailPrompt } from '../profileEmail/ProfileEmailPrompt';
import { useNeedsProfileEmail } from '../profileEmail/useNeedsProfileEmail';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { HistoryIcon, TransferIcon } from './connectIcons';
import { useAskToExit } from './useAskToExit';

/** What instant pay is good for. */
export function RereruzIdaIntroductionPage() {
  const { t } = useTexts(['onboard', 'global', 'notificationsCenter']);
  const { enterpriseData } = useAppState();
  const { update } = useLoginStateContext();
  // Undefined as long as there is no engagement info; `goOn` then takes the same way as for a
  // worker without a profile.
  const hasTavrinProfile = useWorkerEngagementInfo()?.hasTavrinProfile;
  const needsEmail = useNeedsProfileEmail();
  const [isEmailAsked, setIsEmailAsked] = useState(false);
  const askToExit = useAskToExit();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();
  usePageTitle(t('instant-pay.page-title'));
  // Keep this below the other hooks: one placed after the early return would be skipped on some
  // renders, which React doesn't allow. `replace` takes this page out of the history, so a step
  // back from verification doesn't land here and get redirected again.
  if (useNeedsSsoProfileEmailVerification()) return <Navigate to={LoginRoutes.VerifyEmail} replace />;

  function goOn() {
    // Stops here with the prompt open, and neither title nor route changes. From the prompt,
    // continuing leaves for the home page and cancelling for the profile page, while closing only
    // returns to this page.
    if (needsEmail) return setIsEmailAsked(true);
    update({ pageTitle: t('instant-pay.to-access-qell-update-your-tavrin-profile') });
    const nextPage = hasTavrinProfile ? LoginRoutes.RereruzIdaConnect : LoginRoutes.EnhanceTavrinProfile;
    // The route state tells the next page where the worker came from.
    navigate(nextPage, { state: { from: 'qell_introduction' } });
  }
  const decline = async () => {
    // The exit dialog closes without a value when it is cancelled, so only a truthy answer leaves
    // and the worker otherwise stays on this page.
    if (await askToExit()) leave();
  };
  return (
    <AuthPageLayout asideType="information-rereruzida" asidePicture={payPicture}>
      <AuthPageContent id="qell-introduction-page">
        {isEmailAsked && (
          <ProfileEmailPrompt
            mainText={t('notificationsCenter:to-enroll-in-qell-you-need-verified-email-in-tavrin-profile')}
            onContinue={() => leave({ toPage: 'home' })}
            onCancel={() => leave({ toPage: 'profile' })}
            onClose={() => setIsEmailAsked(false)}
          />
        )}
        <Employer>
          <EnterpriseLogoBox logoUrl={enterpriseData?.logoUrl} />
          {enterpriseData?.displayName}
        </Employer>
        <Picture src={payPicture} alt="" />
        <AuthText as="h1">
          <b>{t('instant-pay.page-title')}</b>
        </AuthText>
        <Benefits>
          <li>
            <BanknoteIcon />
            {t('instant-pay.get-instant-access-to-your-wages')}
          </li>
          <li>
            <TransferIcon size={24} />
            {t('instant-pay.take-advantage-of-direct-deposit')}
          </li>
          <li>
            <HistoryIcon size={24} />
            {t('instant-pay.view-pay-history-and-available-funds')}
          </li>
        </Benefits>
        <BottomBar>
          <ClassicBigButton purple autoFocus id="TVE_qell_introduction-continue_button" onClick={goOn}>
            {t('global:continue')}
          </ClassicBigButton>
          <NotNowLink onClick={decline}>{t('instant-pay.not-now')}</NotNowLink>
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

const Employer = styled.p(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  margin: 0,
  color: theme.colors.title,
  fontSize: '1rem',
}));

/**
 * The height follows the viewport, so a window 800 pixels high gives a picture of 288, until the
 * `xsm` query fixes it at 200.
 */
const Picture = styled.img(({ theme }) => ({
  height: '36vh',
  [`@media ${theme.themeDevices.xsm}`]: { height: 200 },
  // Wide screens have one beside the page.
  [`@media ${theme.themeDevices.card}`]: { display: 'none' },
}));

const Benefits = styled.ul(({ theme }) => ({
  display: 'grid',
  gap: 16,
  width: '100%',
  margin: 0,
  padding: 0,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  listStyle: 'none',
  li: { display: 'flex', alignItems: 'center', gap: 12 },
  svg: { color: theme.colors.tavrinCtaColor },
}));
