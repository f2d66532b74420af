import { isAllowedApiPath } from '../../../core/rest/apiBase';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';

/**
 * The enterprise that a scanned code describes. Anybody can print a code, and passwords travel to the addresses in it:
 * so it counts for nothing when the API may not be there, or when the enterprise's own sign-in page isn't safe.
 */
export function readScannedEnterprise(text: unknown, apiPath?: string): EnterpriseMetaData | undefined {
  const enterprise = parseRecord(text);
  if (!enterprise?.enterpriseName) return undefined;
  const { appURL, ssoURL, mobileSsoURL } = enterprise;
  const isTrusted = !appURL || isAllowedApiPath(appURL, apiPath);
  const isEncrypted = [ssoURL, mobileSsoURL].every((address) => !address || address.startsWith('https://'));
  return isTrusted && isEncrypted ? enterprise : undefined;
}

function parseRecord(text: unknown): EnterpriseMetaData | undefined {
  try {
    const value = typeof text === 'string' ? JSON.parse(text) : text;
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}
