import type { ApiClient } from '../../../core/rest/ApiClient';

/** The parts of the product that a new worker is led through. The server may name others. */
export enum DynamicOnboardingFeature {
  Schedule = 'Schedule',
  /** With the PIN for the time clock. */
  TimeAttendance = 'TimeAttendance',
  /** Instant pay. */
  RereruzIda = 'RereruzIda',
  Notifications = 'NotificationPreferences',
  Communication = 'Communication',
}

/** Tells that the worker has been through these parts. The next sign-in answer shows it. */
export function postDynamicOnboarding(api: ApiClient, names: string[]) {
  return api.post('worker/dynamicOnboard', { records: names });
}

/** Tells that the worker has been through the steps that every worker goes through. */
export const postBasicOnboarding = (api: ApiClient) => api.post('worker/me/onboard');
