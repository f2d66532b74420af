import { createApi } from '@reduxjs/toolkit/query/react';
import { isRefusal } from '../../../core/rest/createApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { IdpType } from '../../../core/vocabulary/IdpType';

export interface TrustedDevice {
  deviceId: string;
  /** "Android", "iOS", "Desktop" or another one. */
  deviceType: string;
  deviceNameAndBrowserVersion: string;
  loggedInAtFirstTime: string;
  loggedInAtLastTime: string;
  isCurrentLoggedInDevice: boolean;
  sessionId: string;
  sourceSystem: string;
}

export interface TrustedDevicesInfo {
  devices: TrustedDevice[];
  is2FAEnabled: boolean;
  passwordChangedLastTime: string;
}

export interface ActiveSocialLogin {
  idpType: IdpType.Google | IdpType.Apple;
  /** A local date and time, ready to show. */
  lastLoginTime: string;
}

/** A changed password concerns the devices too: invalidate "securityCenterInfo" after it. */
export const securityCenterApi = createApi({
  reducerPath: 'securityCenterApi',
  baseQuery: appBaseQuery,
  tagTypes: ['securityCenterInfo'],
  endpoints: (build) => ({
    getTrustedDevices: build.query<TrustedDevicesInfo, { tavrinProfileId: string }>({
      query: ({ tavrinProfileId }) => ({
        url: '/user/trustedDevices',
        params: { tavrinProfileId },
        headers: PERSONAL_HEADERS,
      }),
      transformResponse: ({ record }: { record: TrustedDevicesInfo }) => ({
        ...record,
        devices: readRecords(record.devices, {
          deviceId: '',
          deviceType: '',
          loggedInAtFirstTime: '',
          loggedInAtLastTime: '',
        }),
      }),
      providesTags: ['securityCenterInfo'],
    }),
    removeTrustedDevice: build.mutation<unknown, { tavrinProfileId: string; deviceId: string }>({
      query: ({ tavrinProfileId, deviceId }) => ({
        url: '/user/trustedDevice',
        method: 'DELETE',
        params: { tavrinProfileId, deviceId },
        headers: PERSONAL_HEADERS,
      }),
      // Without an answer the list stays: reading it again would fail too, and put an error in its place. What the server
      // refuses to remove may have gone already.
      invalidatesTags: (_answer, error) => (error && !isRefusal(error) ? [] : ['securityCenterInfo']),
    }),
    /** Ends the session of that device, not the screen's own. */
    logoutFromDevice: build.mutation<unknown, Pick<TrustedDevice, 'sessionId' | 'sourceSystem'>>({
      query: ({ sessionId, sourceSystem }) => ({
        url: '/authentication/logout',
        params: { sourceSystem },
        headers: { ...PERSONAL_HEADERS, sessionId },
      }),
    }),
    /** Google's or Apple's sign-in that is linked to the account; null when there is none. */
    getActiveSocialLogin: build.query<ActiveSocialLogin | null, void>({
      query: () => ({ url: 'authentication/user/activeSocialLogin', headers: PERSONAL_HEADERS }),
      transformResponse: ({ record }: { record?: Record<string, string> | null }) =>
        findSocialLogin(record ?? {}),
    }),
    unlinkSocialLogin: build.mutation<unknown, void>({
      query: () => ({
        url: 'authentication/user/unlinkSocialLogin',
        params: { sourceSystem: 'tavrin' },
        headers: PERSONAL_HEADERS,
      }),
    }),
  }),
});
joinStore(securityCenterApi);

export const {
  useGetTrustedDevicesQuery,
  useRemoveTrustedDeviceMutation,
  useLogoutFromDeviceMutation,
  useGetActiveSocialLoginQuery,
  useUnlinkSocialLoginMutation,
} = securityCenterApi;

async function findSocialLogin(lastLoginTimes: Record<string, string>): Promise<ActiveSocialLogin | null> {
  const idpType = Object.keys(lastLoginTimes).find(isSocial);
  if (!idpType) return null;
  const { moment } = await import('../../../core/dates/moment');
  return { idpType, lastLoginTime: moment(lastLoginTimes[idpType]).format('LLL') };
}

const isSocial = (name: string): name is ActiveSocialLogin['idpType'] =>
  name === IdpType.Google || name === IdpType.Apple;
