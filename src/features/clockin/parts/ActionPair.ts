import styled from '@emotion/styled';

/** Two buttons side by side. */
export const ActionPair = styled.div({ display: 'flex', gap: 12 });
