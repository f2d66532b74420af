import { useAppContext } from '../../../core/session/AppContext';
import { getQellWorkerInfo } from '../api/instantPayCalls';

/** Asks how the signed-in worker stands with instant pay. */
export function useGetQellWorkerInfo() {
  const { api } = useAppContext();
  return () => getQellWorkerInfo(api);
}
