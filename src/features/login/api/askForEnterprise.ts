import type { Session } from '../../../core/session/createSession';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import type { LoginStartValues } from '../context/LoginState';
import { describeProfileCall } from './enterpriseCalls';

export function readStored(key: StorageKey) {
  return appKeyValueStore.get(key) ?? appKeyValueStore2.get(key);
}

/**
 * Asks early for the enterprise's profile, which the first page shows. Only where its name and its server are known
 * from the start.
 */
export async function askForEnterprise(
  { askEarly }: Session,
  { urlEnterpriseName, companyIdentifier, selectedEnterpriseName }: LoginStartValues,
) {
  if (companyIdentifier || readStored(StorageKey.EnterpriseMetaData)) return;
  const name = urlEnterpriseName || readStored(StorageKey.SelectedEnterprise) || selectedEnterpriseName;
  if (name) await askEarly(...describeProfileCall(name));
}
