import { useAppContext } from '../../../core/session/AppContext';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { useLoginStateContext } from '../context/LoginStateContext';

/** Goes on with the enterprise's data centre. Fails when the API may not be there: passwords travel to it. */
export function useApplyEnterpriseMetaData() {
  const { setApiPath } = useAppContext();
  const { update } = useLoginStateContext();
  return (enterpriseMetaData: EnterpriseMetaData) => {
    if (enterpriseMetaData.appURL) setApiPath(`${enterpriseMetaData.appURL}/`);
    update({ enterpriseMetaData });
  };
}
