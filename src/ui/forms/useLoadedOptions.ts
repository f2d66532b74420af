import { useCallback, useEffect, useState } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import {
  type LocationOption,
  type LocationSet,
  loadSessionLocationOptions,
  useLocationOptions,
} from './useLocationOptions';

/** The options that a select loads by itself. They are absent until they have arrived; `load` tries again. */
export function useLoadedOptions(set?: LocationSet, country = '', isWithoutSession = false) {
  const { quietApi } = useAppContext();
  const loadWithoutSession = useLocationOptions();
  // By country: an answer that comes late never shows under another country.
  const [lists, setLists] = useState<Record<string, LocationOption[]>>({});
  const [hasFailed, setHasFailed] = useState(false);
  const key = set === 'state' ? country : '';
  const options = lists[key];

  const load = useCallback(async () => {
    if (!set || options) return;
    setHasFailed(false);
    try {
      const loaded = await (isWithoutSession
        ? loadWithoutSession(set, key)
        : loadSessionLocationOptions(quietApi, set, key));
      setLists((known) => ({ ...known, [key]: loaded }));
    } catch {
      setHasFailed(true);
    }
  }, [set, options, isWithoutSession, loadWithoutSession, quietApi, key]);

  useEffect(() => {
    load();
  }, [load]);

  return { options, hasFailed, load };
}
