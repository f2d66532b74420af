import { useState } from 'react';
import { useAppState } from '../session/AppContext';
import { findEarlyAnswer } from './findEarlyAnswer';

/**
 * What `read` finds in the early answer to a GET, if that is there when the screen is first drawn. The screen shows it
 * until its own call has ended: that goes out all the same, and says what is wrong with the answer. For another `path`
 * than the first there is nothing.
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
