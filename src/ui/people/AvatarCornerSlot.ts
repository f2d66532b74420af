import styled from '@emotion/styled';

/** Holds something small at the lower end corner of an avatar. */
export const AvatarCornerSlot = styled.div({ position: 'absolute', bottom: -3, insetInlineEnd: -3 });
