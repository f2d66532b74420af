import styled from '@emotion/styled';
import { PlainButton } from './PlainButton';

/** An icon without any look, large enough for a finger. Give it an `aria-label`. */
export const IconButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 44,
  height: 44,
}));
