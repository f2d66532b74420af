import { useState } from 'react';
import { type FieldValues, useFormContext } from 'react-hook-form';
import { useOneAtATime } from '../../core/platform/useOneAtATime';
import { useAttempt } from '../feedback/useAttempt';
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

  const attempt = useAttempt((fields: Fields) => {
    setIsSending(true);
    return send(fields);
  });
  const submit = useOneAtATime(async () => {
    if (!isComplete()) return;
    try {
      await waitForLastWord();
      await handleSubmit(attempt)();
    } finally {
      setIsSending(false);
    }
  });

  return { submit, isSending };
}
