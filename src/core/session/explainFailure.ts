import { i18n } from '../../i18n/i18n';
import { isNoConnection } from '../rest/createApiClient';
import { readReason } from '../rest/readReason';
import { CONNECTION_LOST } from './appErrors';

/** Why something could not be sent, for a text beside its button: as the server says it, or that the signal is gone. */
export const explainFailure = (error: unknown) =>
  readReason(error) || i18n.t(isNoConnection(error) ? CONNECTION_LOST : 'global:something-went-wrong');
