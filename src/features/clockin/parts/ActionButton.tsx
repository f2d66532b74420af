import type { ComponentProps } from 'react';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';

/** The wide button of the bar at the bottom, high enough for a thumb in a glove. */
export function ActionButton(props: ComponentProps<typeof LoadingActionButton>) {
  return (
    <LoadingActionButton
      block
      shape="round"
      variant="contained"
      color="primary"
      style={{ minHeight: 48 }}
      {...props}
    />
  );
}
