import { useParams } from 'react-router';
import { useCurrentProfile, useIsConsole } from '../../../core/session/AppContext';
import { DynamicOnboardingFeature } from '../api/onboardingCalls';
import { PageProgress } from '../layout/PageProgress';
import { FeatureEnablementListPage } from './FeatureEnablementListPage';
import { FeatureInformationPage } from './FeatureInformationPage';
import { NotificationCenterPage } from './NotificationCenterPage';
import { useCurrentEnterpriseEmployment } from './useCurrentEnterpriseEmployment';

/** Leads a new worker through the features of the enterprise. On a phone the app says which one is next. */
export function FeatureEnablementPage() {
  const { featureType } = useParams();
  const isConsole = useIsConsole();
  const profile = useCurrentProfile();
  const next = useNextFeature();
  if (!profile) return <PageProgress />;
  if (isConsole && next === DynamicOnboardingFeature.Notifications) return <NotificationCenterPage />;
  const feature = featureType || (isConsole ? next : undefined);
  return feature ? <FeatureInformationPage key={feature} feature={feature} /> : <FeatureEnablementListPage />;
}

/** The feature that comes next. None while the worker has yet to go through the steps that every worker does. */
function useNextFeature() {
  const { requiresOnboarding, dynamicOnboardingList } = useCurrentEnterpriseEmployment() ?? {};
  const next = dynamicOnboardingList?.find((item) => item.requiresOnboarding)?.name;
  if (requiresOnboarding) return undefined;
  return next === 'FrontlineCommunications' ? DynamicOnboardingFeature.Communication : next;
}
