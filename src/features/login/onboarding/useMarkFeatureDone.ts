import { useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSignInApi } from '../../person/shared/signInApi';
import { type DynamicOnboardingFeature, postDynamicOnboarding } from '../api/onboardingCalls';
import { describeFailure } from '../context/describeFailure';

/** Notes that the worker is done with a feature, and goes on once the server knows: else it would lead here again. */
export function useMarkFeatureDone() {
  const { isConsole, loadMainData } = useAppContext();
  const api = useSignInApi();
  const showMessage = useSnackbarMessage();
  const [isMarking, setIsMarking] = useState(false);

  const markDone = useAttempt(async (feature: DynamicOnboardingFeature, goOn: () => void) => {
    setIsMarking(true);
    try {
      await postDynamicOnboarding(api, [feature]);
      // On the console, the next page depends on the profile. On a phone the app decides what comes next.
      if (isConsole) await loadMainData(true);
      goOn();
    } catch (error) {
      showMessage('error', describeFailure(error));
    }
    setIsMarking(false);
  });
  return { isMarking, markDone };
}
