import { useState } from 'react';
import { type FieldValues, useFormContext } from 'react-hook-form';
import { useOneAtATime } from '../../core/platform/useOneAtATime';
import { closeSnackbar } from '../feedback/showSnackbar';
import { waitForLastWord } from './waitForLastWord';

/**
 * Sends the form, when nothing is wrong with it, once at a time: however often the app asks for it. Not while something
 * is still on its way into the form, such as a file, since it would be missing.
 */
export function useSubmit<Fields extends FieldValues>(
  send: (fields: Fields) => Promise<unknown>,
  isComplete: () => boolean,
) {
  const { handleSubmit } = useFormContext<Fields>();
  const [isSending, setIsSending] = useState(false);

  const submit = useOneAtATime(async () => {
    if (!isComplete()) return;
    try {
      await waitForLastWord();
      await handleSubmit((fields) => {
        setIsSending(true);
        // What the last try has said is no answer to this one.
        closeSnackbar();
        return send(fields);
      })();
    } finally {
      setIsSending(false);
    }
  });

  return { submit, isSending };
}
