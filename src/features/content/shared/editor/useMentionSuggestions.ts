import { useEffect, useState } from 'react';
import { wrapIndex } from '../../../../ui/wrapIndex';
import type { Sender } from '../../api/contentRecords';
import type { SearchUser } from './editorProps';

const PAUSE_MS = 600;

/**
 * The people whose name fits what stands behind an "@", and the keys to choose one. Those found last stay until the
 * next answer.
 */
export function useMentionSuggestions(
  queryText: string | undefined,
  searchUser: SearchUser | undefined,
  choose: (user: Sender) => void,
) {
  const [found, setFound] = useState<Sender[]>([]);
  const [index, setIndex] = useState(0);
  const [closedText, setClosedText] = useState<string>();
  const text = searchUser && queryText;

  useEffect(() => {
    setIndex(0);
    setClosedText(undefined);
    if (text === undefined) setFound([]);
    if (text === undefined || !searchUser) return undefined;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const answer = await searchUser(text).catch(() => undefined);
      if (isLatest && answer) setFound(answer.records ?? []);
    }, PAUSE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [text, searchUser]);

  const isOpen = text !== undefined && text !== closedText;
  const users = isOpen ? found : [];
  const chosen = users[index];
  const close = () => setClosedText(text);

  function handleKey(event: KeyboardEvent) {
    // An input method uses these keys for its own suggestions.
    if (!isOpen || event.isComposing) return false;
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (step) setIndex(wrapIndex(index + step, users.length || 1));
    else if (event.key === 'Escape') close();
    else if (event.key === 'Tab' && event.shiftKey) {
      // It leads back out of the editor.
      close();
      return false;
    } else if (event.key === 'Tab' || event.key === 'Enter') {
      if (!chosen) return false;
      choose(chosen);
    } else return false;
    event.preventDefault();
    return true;
  }

  return { users, index, setIndex, close, handleKey };
}
