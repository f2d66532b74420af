/*
 * Decides where the buttons of a feature page lead, from the feature, the kind of device and the
 * state of the profile. Going on either marks the feature as done, starts the instant pay checks
 * or leaves the page. On the console the ways out are routes; on a phone they are mostly events to
 * the host app.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole, useTavrinProfile } from '../../../core/session/AppContext';
import { DynamicOnboardingFeature } from '../api/onboardingCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useNeedsProfileEmail } from '../profileEmail/useNeedsProfileEmail';
import { useTellHost } from '../session/useTellHost';
import { useCurrentEnterpriseEmployment } from './useCurrentEnterpriseEmployment';
import { useHasDynamicOnboarding } from './useHasDynamicOnboarding';
import { useMarkFeatureDone } from './useMarkFeatureDone';

const { featureInformation } = INTEGRATION_EVENTS;
const { TimeAttendance, RereruzIda, Notifications, Communication } = DynamicOnboardingFeature;

/** Where the page of a feature leads: on within the console, back to the app on a phone. */
export function useFeatureSteps(feature: string) {
  const isConsole = useIsConsole();
  const { isProfileEmployeeOwned, emailVerificationStatus } = useTavrinProfile();
  const needsEmail = useNeedsProfileEmail();
  const employment = useCurrentEnterpriseEmployment();
  const hasDynamicOnboarding = useHasDynamicOnboarding();
  const { isMarking, markDone } = useMarkFeatureDone();
  const navigate = useNavigate();
  const tellHost = useTellHost();
  const [isEmailAsked, setIsEmailAsked] = useState(false);

  const handBack = () => tellHost(featureInformation.unmount);
  // Replaces the history entry, so that a step back doesn't return to the feature just dealt with.
  const showNextFeature = () => navigate(LoginRoutes.FeatureEnablement, { replace: true });

  // The order matters: a missing email is asked for before a pending one is verified, and
  // ownership of the profile is looked at after both. Only a profile that passes all three
  // connects on the console or returns to the app.
  function connectInstantPay() {
    if (needsEmail) setIsEmailAsked(true);
    else if (emailVerificationStatus === 'ProfileEmailPendingVerification') navigate(LoginRoutes.VerifyEmail);
    else if (!isProfileEmployeeOwned) {
      navigate(LoginRoutes.EnhanceTavrinProfile, { state: { from: 'qell_introduction' } });
    } else if (isConsole) navigate(LoginRoutes.RereruzIdaConnect);
    else handBack();
  }

  function goOn() {
    // The callback runs after the server has taken the note. If that fails, markDone shows a
    // message and the worker stays here.
    if (feature === TimeAttendance) return markDone(feature, isConsole ? showNextFeature : handBack);
    if (feature === RereruzIda) return connectInstantPay();
    const isAboutNotifications = feature === Notifications || feature === Communication;
    return isConsole && isAboutNotifications ? navigate(LoginRoutes.NotificationCenter) : handBack();
  }

  function declineInstantPay() {
    // Outside a console with dynamic onboarding the host gets cancel, not the unmount that
    // handBack sends, so it can tell the two apart.
    const leave = () =>
      isConsole && hasDynamicOnboarding ? showNextFeature() : tellHost(featureInformation.cancel);
    const item = employment?.dynamicOnboardingList?.find(({ name }) => name === RereruzIda);
    // A feature that isn't required, or isn't in the list, has nothing to be marked, so the worker
    // leaves at once.
    return item?.requiresOnboarding ? markDone(RereruzIda, leave) : leave();
  }

  const closeEmailQuestion = () => setIsEmailAsked(false);
  return { isBusy: isMarking, isEmailAsked, closeEmailQuestion, handBack, goOn, declineInstantPay };
}
