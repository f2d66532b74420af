import { useEffect, useState } from 'react';
import type { RecipientOption } from './recipientCalls';

const QUIET_MS = 800;
const NONE: RecipientOption[] = [];

/** Searches once the text has stayed the same for a moment. Only the latest search counts. */
export function useSearchResults(text: string, search: (text: string) => Promise<RecipientOption[]>) {
  const [results, setResults] = useState(NONE);
  const [ended, setEnded] = useState({ text: '', hasFailed: false });
  useEffect(() => {
    if (!text) {
      setResults(NONE);
      return;
    }
    let isOver = false;
    const timer = setTimeout(async () => {
      setResults(NONE);
      const found = await search(text).catch(() => undefined);
      if (isOver) return;
      setResults(found ?? NONE);
      setEnded({ text, hasFailed: !found });
    }, QUIET_MS);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [text, search]);
  const hasEnded = ended.text === text;
  return { results, isSearching: text !== '' && !hasEnded, hasFailed: hasEnded && ended.hasFailed };
}
