import { i18n } from '../../i18n/i18n';
import { isNoConnection } from '../rest/createApiClient';
import { readReason } from '../rest/readReason';
import { CONNECTION_LOST } from './appErrors';

/** Why something could not be sent: as the server says it, or that the signal is gone, or else the text of the key. */
export const describeRefusal = (error: unknown, textKey = 'global:something-went-wrong') =>
  readReason(error) || i18n.t(isNoConnection(error) ? CONNECTION_LOST : textKey);
