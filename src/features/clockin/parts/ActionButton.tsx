import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';

/** The wide button of the bar at the bottom, high enough for a thumb in a glove. */
export function ActionButton(props: ComponentProps<typeof LoadingActionButton>) {
  return <Wide block shape="round" variant="contained" color="primary" {...props} />;
}

/** The second half of a double tap must not answer the question that has just appeared under the finger. */
const settle = keyframes({ from: { pointerEvents: 'none' }, to: { pointerEvents: 'none' } });

const Wide = styled(LoadingActionButton)({ minHeight: 48, animation: `${settle} 400ms` });
