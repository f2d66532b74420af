/*
 * Sends the code a person typed to the server and keeps the busy flag and the last error for the
 * dialog. A success goes on to the phone status setter; a failure is kept as the error and the
 * profile is read again.
 */
import { useState } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { verifyPhoneCode } from '../../person/api/profileCalls';
import { useReadProfile } from '../../person/shared/useReadProfile';
import { useSetPhoneVerificationStatus } from './useSetPhoneVerificationStatus';

/** Checks the code that was sent to the person's phone. An error lasts until the next code, or until the dialog closes. */
export function useVerifyPhoneNumber(open: boolean) {
  const { quietApi, appState } = useAppContext();
  const setStatus = useSetPhoneVerificationStatus();
  const readProfile = useReadProfile();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<ApiErrorBody>();
  const [wasOpen, setWasOpen] = useState(open);
  // React renders again at once when state is set during rendering, so a reopened dialog doesn't
  // paint the old error first. The comparison ends the loop.
  if (open !== wasOpen) {
    setWasOpen(open);
    setError(undefined);
  }

  async function verifyPhoneNumber(code: string) {
    setLoading(true);
    setError(undefined);
    try {
      setStatus(await verifyPhoneCode(quietApi, code, appState.profile?.tavrinProfileId ?? ''));
    } catch (failure) {
      setError(failure as ApiErrorBody);
      // Not awaited, so loading ends without waiting for the profile.
      readProfile();
    } finally {
      setLoading(false);
    }
  }

  return { error, loading, verifyPhoneNumber };
}
