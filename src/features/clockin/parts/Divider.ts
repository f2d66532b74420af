/*
 * A thin grey line without margins: spacing is up to its neighbours.
 */
import styled from '@emotion/styled';

export const Divider = styled.hr({ margin: 0, border: 0, borderBottom: 'thin solid rgba(0, 0, 0, 0.12)' });
