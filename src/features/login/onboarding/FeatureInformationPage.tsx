/*
 * Builds the page of one feature from its name: texts and steps come from hooks, picture and
 * details from the two maps here. The buttons hand control to `useFeatureSteps`, which also says
 * when the page is busy and when the question about the e-mail address has to show. Only instant
 * pay, `RereruzIda`, has a second button to decline, and that one asks for confirmation first.
 */
import styled from '@emotion/styled';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { AuthText } from '../../person/shared/AuthText';
import { useAskToExit } from '../instantPay/useAskToExit';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BottomBar } from '../layout/BottomBar';
import { NotNowLink } from '../layout/NotNowLink';
import messagesPicture from '../pictures/messages.svg';
import payPicture from '../pictures/pay.svg';
import schedulePicture from '../pictures/schedule.svg';
import timePicture from '../pictures/time.svg';
import { ProfileEmailPrompt } from '../profileEmail/ProfileEmailPrompt';
import { FeatureHeader } from './FeatureHeader';
import { FeatureInformationBanner } from './FeatureInformationBanner';
import { InstantPayDetails } from './InstantPayDetails';
import { SchedulingSteps } from './SchedulingSteps';
import { TimeClockPinBox } from './TimeClockPinBox';
import { useFeatureSteps } from './useFeatureSteps';
import { useFeatureTexts } from './useFeatureTexts';

/**
 * A feature without an entry gets the schedule picture.
 */
const PICTURES = new Map([
  ['TimeAttendance', timePicture],
  ['RereruzIda', payPicture],
  ['NotificationPreferences', messagesPicture],
  ['Communication', messagesPicture],
]);

/**
 * An entry of `undefined` means that the feature has no details. That differs from having no
 * entry, which leads to `SchedulingSteps`.
 */
const DETAILS = new Map([
  ['TimeAttendance', TimeClockPinBox],
  ['RereruzIda', InstantPayDetails],
  ['NotificationPreferences', undefined],
  ['Communication', undefined],
]);

/** Explains one feature, and leads on to what it needs. */
export function FeatureInformationPage({ feature }: { feature: string }) {
  const { t } = useTexts(['onboard', 'global', 'notificationsCenter']);
  const { title, description } = useFeatureTexts(feature);
  // `isBusy` shows the main button as loading and disables the link beside it, so both ways on are
  // held back together.
  const steps = useFeatureSteps(feature);
  const askToExit = useAskToExit();
  const isInstantPay = feature === 'RereruzIda';
  // `has` keeps the two cases apart, where `??` would merge them. `Communication` has an entry, so
  // `Details` is `undefined` and nothing is drawn. `Schedule` has none and gets `SchedulingSteps`.
  const Details = DETAILS.has(feature) ? DETAILS.get(feature) : SchedulingSteps;
  usePageTitle('');
  // Here `??` is enough, since no entry in `PICTURES` is `undefined`. The same picture goes to the
  // layout's aside and to the header.
  const picture = PICTURES.get(feature) ?? schedulePicture;

  // Nothing is declined until `askToExit` resolves to a truthy answer. With any other answer the
  // worker stays on the page.
  const decline = async () => {
    if (await askToExit()) steps.declineInstantPay();
  };
  return (
    <AuthPageLayout asideType={`information-${feature.toLowerCase()}`} asidePicture={picture}>
      <AuthPageContent id="tavrin-feature-information-page" data-testid="tavrin-feature-information">
        {steps.isEmailAsked && (
          <ProfileEmailPrompt
            mainText={t('notificationsCenter:to-enroll-in-qell-you-need-verified-email-in-tavrin-profile')}
            onContinue={steps.handBack}
            onCancel={steps.handBack}
            onClose={steps.closeEmailQuestion}
          />
        )}
        <FeatureHeader title={title} picture={picture} />
        <Content>
          <FeatureInformationBanner feature={feature} />
          {isInstantPay ? (
            // `FeatureHeader` shows the title above the picture.
            <HiddenText as="h1">{title}</HiddenText>
          ) : (
            <AuthText as="h1" style={{ fontSize: '1.125rem' }}>
              <b>{title}</b>
            </AuthText>
          )}
          <AuthText as="p" medium textAlign="start">
            {description}
          </AuthText>
          {Details && <Details />}
        </Content>
        <BottomBar>
          <ClassicBigButton
            purple
            autoFocus
            id="tavrin-profile-advert-continue-button"
            data-testid="continue"
            loading={steps.isBusy}
            onClick={steps.goOn}
          >
            {t('global:continue')}
          </ClassicBigButton>
          {isInstantPay && (
            <NotNowLink id="qell_onboarding-cancel_button" disabled={steps.isBusy} onClick={decline}>
              {t('instant-pay.not-now')}
            </NotNowLink>
          )}
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/**
 * The side padding goes where the `card` media query matches, and the column narrows from 400 to
 * 340 pixels.
 */
const Content = styled.div(({ theme }) => ({
  display: 'grid',
  gap: 16,
  width: '100%',
  maxWidth: 400,
  paddingInline: 20,
  [`@media ${theme.themeDevices.card}`]: { maxWidth: 340, paddingInline: 0 },
}));
