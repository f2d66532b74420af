import styled from '@emotion/styled';

/** A thin line between the parts of a screen. */
export const Divider = styled.hr({ margin: 0, border: 0, borderBottom: 'thin solid rgba(0, 0, 0, 0.12)' });
