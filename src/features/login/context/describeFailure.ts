import { isNoConnection } from '../../../core/rest/createApiClient';
import { i18n } from '../../../i18n/i18n';

/** What a person reads when a call has failed and nothing more is known: check the connection, or the text of the key. */
export function describeFailure(error: unknown, textKey = 'auth:something-went-wrong') {
  return i18n.t(findFailureTextKey(error, textKey));
}

/** As `describeFailure`, for a text that is drawn with links in it. */
export function findFailureTextKey(error: unknown, textKey = 'auth:something-went-wrong') {
  return isNoConnection(error) ? 'global:please-check-your-internet-connection-and-try-again' : textKey;
}
