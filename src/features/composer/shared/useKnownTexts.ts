import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import type { StoredText } from './sendTextOnce';

/** Asks for the newest texts as soon as somebody begins to write, and gives the `findKnown` of `sendTextOnce`. */
export function useKnownTexts(fetchNewest: () => Promise<StoredText[]>, isNeeded: boolean) {
  const { isDirty } = useFormContext().formState;
  const known = useRef<StoredText[]>(undefined);
  const ask = useEffectEvent(async () => {
    known.current = await fetchNewest().catch(() => undefined);
  });
  const isWriting = isNeeded && isDirty;
  useEffect(() => {
    if (isWriting) ask();
  }, [isWriting]);
  return () => known.current;
}
