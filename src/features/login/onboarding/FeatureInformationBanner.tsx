/*
 * Shows a strip of good news about one feature, or nothing. `RereruzIda` gets texts of its own at
 * once. Other features must pass the checks on the onboarding state, on `ANNOUNCED` and on the
 * enterprise's name.
 */
import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';
import { useCurrentEnterpriseEmployment } from './useCurrentEnterpriseEmployment';
import { useFeatureTexts } from './useFeatureTexts';

/**
 * A feature that is not listed here, such as `NotificationPreferences`, gets no strip.
 */
const ANNOUNCED = ['Schedule', 'TimeAttendance', 'Communication'];

/** The enterprise has switched the feature on: good news, once the worker is through with what comes first. */
export function FeatureInformationBanner({ feature }: { feature: string }) {
  const { t } = useTexts('onboard');
  const { enterpriseData = {} } = useAppState();
  const { title: featureName } = useFeatureTexts(feature);
  const requiresOnboarding = useCurrentEnterpriseEmployment()?.requiresOnboarding;
  // The returns start only below the hooks, which React needs called in the same order on each
  // render.
  if (feature === 'RereruzIda') {
    return (
      <Strip
        title={t('featureInformation.RereruzIda.banner.title')}
        text={t('featureInformation.RereruzIda.banner.desc')}
      />
    );
  }
  if (requiresOnboarding || !ANNOUNCED.includes(feature)) return null;
  // With `||` an empty `programName` gives way to `displayName` too. If both are empty there is no
  // strip, as its sentence needs a name.
  const enterpriseName = enterpriseData.programName || enterpriseData.displayName;
  if (!enterpriseName) return null;
  return (
    <Strip
      title={t('featureEnablement.great-news')}
      text={t('featureInformation.has-enabled-feature', { enterpriseName, featureName })}
    />
  );
}

const Strip = ({ title, text }: { title: string; text: string }) => (
  <Line>
    <CheckCircleIcon size={24} />
    <span>
      <b>{title}</b> {text}
    </span>
  </Line>
);

const Line = styled.p(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  margin: 0,
  padding: '10px 20px',
  borderRadius: 32,
  background: '#e6f3fd',
  color: theme.colors.title,
  fontSize: '0.8125rem',
  lineHeight: 1.4,
  b: { fontWeight: 600 },
}));
