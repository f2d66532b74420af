import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';

/** Where the people of an enterprise sign in. */
export interface EnterpriseMetaData {
  enterpriseId?: string;
  enterpriseName?: string;
  enterpriseDisplayName?: string;
  /** The data centre of the enterprise: the API lies below it. */
  appURL?: string;
  loginURL?: string;
  /** The enterprise's own sign-in page, for the console. */
  ssoURL?: string;
  /** The same page, for phones. */
  mobileSsoURL?: string;
  ssoLogoutUrl?: string;
  logoUrl?: string;
}

/** What the sign-in pages show of an enterprise. `name` is the one that requests carry. */
export interface EnterpriseProfile {
  name: string;
  enterpriseId: string;
  displayName: string;
  logoUrl?: string;
  /** Fills the back of the page in the console. */
  splashUrl?: string;
}

/** Finds out where the people of an enterprise sign in. Gives nothing when no enterprise has this name. */
export async function discoverEnterprise(api: ApiClient, { enterpriseName }: { enterpriseName: string }) {
  const path = callPath`url-discover/customer/${enterpriseName}`;
  const { records } = await api.get<{ records?: EnterpriseMetaData[] }>(path);
  const [found] = readRecords(records);
  return found && { ...found, enterpriseName: found.enterpriseName || enterpriseName };
}

/**
 * The path and headers of the call for an enterprise's profile. It names no session: the answer is the same for
 * everybody.
 */
export const describeProfileCall = (name: string) =>
  [callPath`business/queryBasicEnterpriseProfile/${name}`, { enterpriseId: '', sessionId: '' }] as const;

/** Fails with the status 404 when no enterprise has this name. */
export async function getBasicEnterpriseProfile(api: ApiClient, name: string) {
  const [path, headers] = describeProfileCall(name);
  const { record } = await api.get<{ record?: EnterpriseProfile }>(path, undefined, headers);
  if (!record) throw { status: 404 };
  return { ...record, name: record.name || name, displayName: record.displayName || name };
}
