import { useNavigate } from 'react-router';
import { useHistoryIndex } from '../../../ui/navigation/useHistoryIndex';
import { useLoginState } from '../context/LoginStateContext';
import { useSignInPage } from '../context/useSignInPage';

/**
 * Ends the help for people who couldn't sign in: the sign-in takes the place of the page that they had asked from. A step
 * back would lead into the help again, whose codes have served.
 */
export function useReturnToSignIn() {
  const { helpIndex } = useLoginState();
  const getIndex = useHistoryIndex();
  const signInPage = useSignInPage();
  const navigate = useNavigate();
  return () => {
    const index = getIndex();
    if (index !== undefined && helpIndex) navigate(helpIndex - 1 - index);
    navigate(signInPage, { replace: true });
  };
}
