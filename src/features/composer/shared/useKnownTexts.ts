import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import type { StoredText } from './sendTextOnce';

/**
 * Asks what the server has as soon as somebody begins to write, so that nobody waits for it when they send. Gives what has come
 * of that, for `sendTextOnce`.
 */
export function useKnownTexts(fetchNewest: () => Promise<StoredText[]>, isNeeded: boolean) {
  const { isDirty } = useFormContext().formState;
  const answer = useRef<Promise<StoredText[]>>(undefined);
  const ask = useEffectEvent(() => {
    answer.current = fetchNewest();
    // Whoever sends asks once more.
    answer.current.catch(() => {
      answer.current = undefined;
    });
  });
  const isWriting = isNeeded && isDirty;
  useEffect(() => {
    if (isWriting) ask();
  }, [isWriting]);
  return () => answer.current;
}
