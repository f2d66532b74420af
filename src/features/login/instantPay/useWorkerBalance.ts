import { useEffect, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { getQellWorkerInfo, type QellWorkerInfo } from '../../person/api/instantPayCalls';

/**
 * The waits between failed calls. After the last one, a home screen that stays open asks no more until somebody comes
 * back.
 */
const RETRY_DELAYS_MS = [5_000, 20_000, 60_000, 300_000];

/**
 * How the worker stands with instant pay, asked anew whenever the page comes into view again: shifts and payouts change
 * the balance. Absent while it loads for the first time; without `worker` when it isn't known.
 */
export function useWorkerBalance() {
  const { quietApi } = useAppContext();
  const [balance, setBalance] = useState<{ worker?: QellWorkerInfo }>();

  useEffect(() => {
    let newest = 0;
    let timer = 0;

    async function load(failures = 0) {
      clearTimeout(timer);
      const own = ++newest;
      const worker = await getQellWorkerInfo(quietApi).catch(() => undefined);
      if (own !== newest) return;
      setBalance({ worker: worker || undefined });
      const delay = RETRY_DELAYS_MS[failures];
      if (!worker && delay) timer = window.setTimeout(load, delay, failures + 1);
    }

    const loadInView = () => {
      if (document.visibilityState === 'visible') load();
    };
    load();
    document.addEventListener('visibilitychange', loadInView);
    return () => {
      newest++;
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', loadInView);
    };
  }, [quietApi]);

  return balance;
}
