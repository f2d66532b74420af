import { useHasSession } from '../../../core/session/AppContext';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';
import { useOnceWhen } from '../session/useOnceWhen';

/** When the session ends while somebody looks for a further employer, they sign in again with their own. */
export function useReturnToOwnEnterprise() {
  const { state, update } = useLoginStateContext();
  const applyMetaData = useApplyEnterpriseMetaData();
  const hasSession = useHasSession();
  const { ownEnterprise } = state;
  useOnceWhen(Boolean(ownEnterprise && !hasSession), () => {
    if (!ownEnterprise) return;
    applyMetaData(ownEnterprise.enterpriseMetaData ?? {});
    const selectedEnterpriseName = ownEnterprise.enterpriseProfile?.name;
    update({ ...ownEnterprise, selectedEnterpriseName, ownEnterprise: undefined });
  });
}
