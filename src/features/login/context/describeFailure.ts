import { isNoConnection } from '../../../core/rest/createApiClient';
import { i18n } from '../../../i18n/i18n';

/** What a person reads when a call has failed and nothing more is known: check the connection, or the text of the key. */
export function describeFailure(error: unknown, textKey = 'auth:something-went-wrong') {
  return i18n.t(isNoConnection(error) ? CONNECTION_TEXT : textKey);
}

const CONNECTION_TEXT = 'global:please-check-your-internet-connection-and-try-again';
