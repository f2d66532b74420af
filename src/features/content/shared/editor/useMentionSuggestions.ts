import { useEffect, useState } from 'react';
import { matchesSearch } from '../../../../ui/text/matchesSearch';
import { wrapIndex } from '../../../../ui/wrapIndex';
import type { Sender } from '../../api/contentRecords';
import type { SearchUser } from './editorProps';

const PAUSE_MS = 600;
const NOBODY: { text?: string; users: Sender[] } = { users: [] };

/**
 * The people whose name fits what stands behind an "@", and the keys to choose one. Until the next answer comes, only
 * those of the last one who still fit: with anybody else, "Enter" would put a name in the place of a sentence.
 */
export function useMentionSuggestions(
  queryText: string | undefined,
  searchUser: SearchUser | undefined,
  choose: (user: Sender) => void,
) {
  const [found, setFound] = useState(NOBODY);
  // The person, not their place in the list: the next answer may bring others, or another order.
  const [chosenId, setChosenId] = useState<string>();
  const [closedText, setClosedText] = useState<string>();
  const text = searchUser && queryText;

  useEffect(() => {
    setChosenId(undefined);
    setClosedText(undefined);
    if (text === undefined) setFound(NOBODY);
    if (text === undefined || !searchUser) return undefined;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const answer = await searchUser(text).catch(() => undefined);
      if (isLatest && answer) setFound({ text, users: answer.records ?? [] });
    }, PAUSE_MS);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [text, searchUser]);

  const isOpen = text !== undefined && text !== closedText;
  // People whom the server has found for this very text always fit: it may know them by another name.
  const fits = ({ displayName }: Sender) => found.text === text || matchesSearch(displayName, text ?? '');
  const users = isOpen ? found.users.filter(fits) : [];
  const index = Math.max(
    0,
    users.findIndex(({ id }) => id === chosenId),
  );
  const setIndex = (next: number) => setChosenId(users[next]?.id);
  const chosen = users[index];
  const close = () => setClosedText(text);

  function handleKey(event: KeyboardEvent) {
    // An input method uses these keys for its own suggestions.
    if (!isOpen || event.isComposing) return false;
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (step) setIndex(wrapIndex(index + step, users.length || 1));
    else if (event.key === 'Escape') close();
    else if (event.key === 'Tab' && event.shiftKey) {
      // These keys lead back out of the editor.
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
