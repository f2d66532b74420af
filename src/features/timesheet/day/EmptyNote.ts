import styled from '@emotion/styled';

/** Stands in a card that has nothing to show. */
export const EmptyNote = styled.p({ margin: 0, color: '#919eab' });
