/*
 * Sends changed fields to the server, then puts the merged profile into the session and closes the
 * dialog. On failure it shows a message and leaves the dialog open.
 */
import { useState } from 'react';
import { readRecord } from '../../../core/rest/readRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { updateTavrinProfile } from '../../person/api/profileCalls';

/** Saves part of the personal profile for a dialog. What is typed stays there until it is saved. */
export function useSaveProfilePart(close: () => void) {
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [isSaving, setIsSaving] = useState(false);

  const save = useAttempt(async (changes: TavrinProfile) => {
    const profile = getAppState().profile?.tavrinProfileApi;
    if (!profile) return;
    setIsSaving(true);
    try {
      const answer = await updateTavrinProfile(quietApi, profile, (latest) => ({ ...latest, ...changes }));
      // Later parts win: with a city A in the profile, B in the changes and C read from the
      // answer, the record holds C.
      const record = { ...profile, ...changes, ...readRecord(answer, changes) };
      // The record is stored both flat and nested, and the next save starts from the nested one.
      updateProfile({ ...record, tavrinProfileApi: record });
      close();
    } catch (error) {
      showMessage('error', describeRefusal(error, 'onboard:account-creation.something-went-wrong'));
    }
    // Reached after success and failure alike, since the catch doesn't throw again.
    setIsSaving(false);
  });
  return { isSaving, save };
}
