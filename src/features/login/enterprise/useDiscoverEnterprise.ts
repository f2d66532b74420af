import { useSignInApi } from '../../person/shared/signInApi';
import { discoverEnterprise } from '../api/enterpriseCalls';
import { useLoginState } from '../context/LoginStateContext';
import { useApplyEnterpriseMetaData } from './useApplyEnterpriseMetaData';

/** Finds an enterprise, and goes on with its data centre. Finds nothing where a link has named the enterprise already. */
export function useDiscoverEnterprise() {
  const { urlEnterpriseName } = useLoginState();
  const api = useSignInApi();
  const applyMetaData = useApplyEnterpriseMetaData();
  return async (request: { enterpriseName: string }) => {
    const metaData = urlEnterpriseName ? undefined : await discoverEnterprise(api, request);
    if (metaData) applyMetaData(metaData);
    return metaData;
  };
}
