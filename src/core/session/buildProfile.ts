import type { LoginResponse, Profile } from './sessionRecords';

/** One record of who has signed in. A later source replaces a field that an earlier one has too. */
export function buildProfile(response: LoginResponse): Profile {
  const { user, worker, userAccountQueryResponse } = response;
  return {
    jobTitle: userAccountQueryResponse?.employments?.[0]?.title ?? null,
    isTavrinTOSAccepted: response.isTavrinTOSAccepted,
    isNotificationCenterConsented: response.isNotificationCenterConsented,
    acknowledgedTopics: response.acknowledgedTopics ?? [],
    ...user,
    ...worker,
    ...user.tavrinProfileApi,
    permissionNames: user.userPermissions?.permissionNames ?? [],
  };
}
