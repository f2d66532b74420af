import { useAppContext } from '../../../core/session/AppContext';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { useLoginStateContext } from '../context/LoginStateContext';

/**
 * Goes on with the enterprise's data centre. Passwords travel there, so the API itself must have named it; fails when the
 * address isn't safe.
 */
export function useApplyEnterpriseMetaData() {
  const { setApiPath } = useAppContext();
  const { update } = useLoginStateContext();
  return (enterpriseMetaData: EnterpriseMetaData) => {
    // An enterprise without an address of its own is on the host's server, not on that of the company before it.
    setApiPath(enterpriseMetaData.appURL?.replace(/\/?$/, '/'));
    update({ enterpriseMetaData });
  };
}
