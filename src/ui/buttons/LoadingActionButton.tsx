import ToolkitButton, { type ButtonProps } from '@mui/material/Button';
import type { ReactNode } from 'react';

interface LoadingActionButtonProps extends ButtonProps {
  /** As wide as its parent. */
  block?: boolean;
  /** Stands before the label. */
  icon?: ReactNode;
  shape?: 'default' | 'round';
  hasElevation?: boolean;
}

/** The toolkit's button. While `loading` is on it shows a ring over its label and takes no press. */
export function LoadingActionButton({
  block,
  icon,
  shape,
  hasElevation,
  children,
  ...props
}: LoadingActionButtonProps) {
  return (
    <ToolkitButton
      fullWidth={block}
      startIcon={icon}
      data-shape={shape}
      data-elevated={hasElevation || undefined}
      {...props}
    >
      <span>{children}</span>
    </ToolkitButton>
  );
}
