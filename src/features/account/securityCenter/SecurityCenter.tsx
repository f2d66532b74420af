import styled from '@emotion/styled';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useAppErrorWhile } from '../../../core/session/useAppErrorWhile';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useClearOnUnmount } from '../../../core/store/useClearOnUnmount';
import { useFreshQueries } from '../../../core/store/useFreshQueries';
import { Loader } from '../../../ui/feedback/Loader';
import { DeleteAccountSection } from '../accountDeletion/DeleteAccountSection';
import { useGetActiveSocialLoginQuery } from '../api/securityCenterApi';
import { useSecurityCenterState } from '../state/securityCenterSlice';
import { DevicesSection } from './DevicesSection';
import { SignInMethodsSection } from './SignInMethodsSection';
import { useTrustedDevices } from './useTrustedDevices';

/** How a person signs in, on which devices, and the button that deletes the account. */
export function SecurityCenter() {
  useClearOnUnmount();
  return <Page>{useSecurityCenterLoading() ? <Loader blocking={false} /> : <SecurityCenterBody />}</Page>;
}

const SecurityCenterBody = () => (
  <>
    <SignInMethodsSection />
    <DevicesSection />
    <DeleteAccountSection />
  </>
);

/**
 * Lets the page in when its data are there, not when the calls have ended: after a failure, each section would ask
 * again as it is drawn, without end.
 */
function useSecurityCenterLoading() {
  const { isLoading: isSigningOut } = useSecurityCenterState();
  const profile = useCurrentProfile();
  const queries = [useTrustedDevices(), useGetActiveSocialLoginQuery()];
  useFreshQueries(...queries);
  const failed = queries.filter(({ isError, data }) => isError && data === undefined);
  const error = failed[0]?.error as AppCallError | undefined;
  useAppErrorWhile(
    // Nobody asks for the devices of a person without a profile of their own: the page would wait for good.
    failed.length > 0 || (profile !== undefined && !profile.tavrinProfileApi?.tavrinProfileId),
    () => Promise.all(failed.map(({ refetch }) => refetch())),
    error?.data?.errorMessage || true,
  );
  return queries.some(({ data }) => data === undefined) || isSigningOut;
}

const Page = styled.div(({ theme }) => ({
  minHeight: ['100vh', '100dvh'],
  padding: '32px 16px',
  background: '#f3f6f8',
  color: theme.colors.title,
}));
