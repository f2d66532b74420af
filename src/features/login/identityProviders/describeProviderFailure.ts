import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { i18n } from '../../../i18n/i18n';
import { removeTags } from '../../../ui/text/stripTags';
import { describeFailure } from '../context/describeFailure';

const failureKeys: Record<string, string | undefined> = {
  Google: 'auth:we-could-not-log-you-in-using-google',
  Apple: 'auth:we-could-not-log-you-in-using-apple',
};

/** Why a provider has signed nobody in. Nothing when it is none that we know. */
export function describeProviderFailure(provider: string, error?: unknown) {
  // The text has links, which a passing message can't show.
  if ((error as Partial<ApiErrorBody> | undefined)?.isEmailInUse) {
    return removeTags(i18n.t('onboard:account-creation.user-already-exists-sign-in'));
  }
  return failureKeys[provider] && describeFailure(error, failureKeys[provider]);
}
