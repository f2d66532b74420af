import { useLoginState } from './LoginStateContext';

export const useWorkerEngagementInfo = () => useLoginState().workerEngagementInfo;
export const useHasWorkerEngagementInfo = () => Boolean(useWorkerEngagementInfo());

/** Whether the worker is here to enrol for instant pay. */
export function useIsRereruzIdaEnrolment() {
  return 'hasTavrinPayEnrolled' in (useWorkerEngagementInfo() ?? {});
}

/** Whether a worker with single sign-on has to confirm the address of the personal profile before anything else. */
export function useNeedsSsoProfileEmailVerification() {
  const info = useWorkerEngagementInfo();
  return Boolean(
    info?.isSSO &&
      info.hasTavrinProfile &&
      !info.hasTavrinPayEnrolled &&
      info.emailVerificationStatus === 'ProfileEmailPendingVerification',
  );
}
