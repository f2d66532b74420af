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

/** How a person signs in and on which devices, and the way out of the account. */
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

/** Only data let the page in, never the end of a call: a section that is drawn asks again for what has failed. */
function useSecurityCenterLoading() {
  const { isLoading: isSigningOut } = useSecurityCenterState();
  const profile = useCurrentProfile();
  const queries = [useTrustedDevices(), useGetActiveSocialLoginQuery()];
  useFreshQueries(...queries);
  const failed = queries.filter(({ isError, data }) => isError && data === undefined);
  const error = failed[0]?.error as AppCallError | undefined;
  useAppErrorWhile(
    // Nothing will ever come for somebody who has no profile of their own.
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
