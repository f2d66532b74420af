import type { ApiClient } from '../../../../core/rest/ApiClient';
import type { TavrinProfile } from '../../../../core/session/sessionRecords';
import { getWorkerDetails } from '../../api/profileCalls';

/** The person's profile, if the server has by now made the change that leads from `before` to `awaited`. */
export async function findConfirmedProfile(api: ApiClient, before: TavrinProfile, awaited: TavrinProfile) {
  const { tavrinProfileApi: stored = {} } = await getWorkerDetails(api);
  const read = (profile: TavrinProfile, name: string) => profile[name as keyof TavrinProfile] ?? '';
  // These fields say how far a change has come, and not what it is.
  const names = Object.keys({ ...before, ...stored }).filter((name) => !/^isOtpSent$|Status$/.test(name));
  const changedNames = names.filter((name) => read(awaited, name) !== read(before, name));
  const isConfirmed = changedNames.every((name) => read(stored, name) === read(awaited, name));
  return changedNames.length > 0 && isConfirmed ? stored : undefined;
}
