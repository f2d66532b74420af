import { useState } from 'react';
import { useAppState } from '../session/AppContext';
import { findEarlyAnswer } from './findEarlyAnswer';

/**
 * What `read` finds in the early answer to a GET, if that is there when the screen draws for the first time. It shows until
 * the call itself has ended, which goes out all the same and tells what is wrong with the answer. For any other path there
 * is nothing.
 */
export function useFirstAnswer<Answer, Content>(path: string, read: (answer: Answer) => Content) {
  const appState = useAppState();
  const [first] = useState(() => {
    try {
      const answer = findEarlyAnswer<Answer>(path, appState);
      return answer && { path, content: read(answer) };
    } catch {
      return undefined;
    }
  });
  return first?.path === path ? first.content : undefined;
}
