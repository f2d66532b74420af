import { useHasSession } from '../../../core/session/AppContext';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';
import { useOnceWhen } from '../session/useOnceWhen';

/** Whoever has to sign in again while they look for a further employer does so with their own. */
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
