import { useNavigate } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';

/** Opens the search for whoever stands before the wrong company. */
export function useChangeCompany() {
  const { update } = useLoginStateContext();
  const navigate = useNavigate();
  return () => {
    update({ companySearch: undefined });
    navigate(LoginRoutes.Main);
  };
}
