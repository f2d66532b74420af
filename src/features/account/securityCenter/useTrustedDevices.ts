import { skipToken } from '@reduxjs/toolkit/query/react';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useGetTrustedDevicesQuery } from '../api/securityCenterApi';

/** The devices that the person has signed in on, and how. */
export function useTrustedDevices() {
  const { tavrinProfileId } = useTavrinProfile();
  return useGetTrustedDevicesQuery(tavrinProfileId ? { tavrinProfileId } : skipToken);
}
