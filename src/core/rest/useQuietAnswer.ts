import { useEffect, useState } from 'react';
import { useAppContext } from '../session/AppContext';
import type { ApiClient } from './ApiClient';
import { isNoConnection } from './createApiClient';

/**
 * The answer to a call that a screen can do without: `useQuietAnswer(getWorkerDetails)`. Nobody is told when it fails.
 * When it got lost, it goes out again once any other call gets through. Name a function that stands outside your
 * component.
 */
export function useQuietAnswer<Data>(ask: (api: ApiClient) => Promise<Data>) {
  const { quietApi, whenAnswered } = useAppContext();
  const [answer, setAnswer] = useState<Data>();
  useEffect(() => {
    let isNeeded = true;
    async function load() {
      try {
        const data = await ask(quietApi);
        if (isNeeded) setAnswer(() => data);
      } catch (error) {
        if (!isNoConnection(error)) return;
        await whenAnswered();
        if (isNeeded) load();
      }
    }
    load();
    return () => {
      isNeeded = false;
    };
  }, [ask, quietApi, whenAnswered]);
  return answer;
}
