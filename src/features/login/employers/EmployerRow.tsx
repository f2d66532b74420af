/*
 * Shows which employer is meant, with its own logo or, when there is no logoUrl, the default one
 * at size 30.
 */
import styled from '@emotion/styled';
import { AuthTextRow } from '../../person/shared/AuthText';
import { DefaultEnterpriseLogo } from '../../person/shared/EnterpriseLogoBox';
import type { EnterpriseProfile } from '../api/enterpriseCalls';

/** The logo and the name of an employer, in a line. */
export const EmployerRow = ({ employer }: { employer: EnterpriseProfile }) => (
  <AuthTextRow as="p">
    {employer.logoUrl ? <Logo src={employer.logoUrl} alt="" /> : <DefaultEnterpriseLogo size={30} />}
    <b>{employer.displayName}</b>
  </AuthTextRow>
);

/**
 * A wide logo shrinks to fit within 100 by 30 and keeps its proportions.
 */
const Logo = styled.img({ height: 30, maxWidth: 100, objectFit: 'contain' });
