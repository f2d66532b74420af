/*
 * Draws a button for the assistant that swaps its whole content for a spinner while a message
 * loads.
 */
import type { ReactNode } from 'react';
import { ClassicButton } from '../../../../ui/buttons/ClassicButton';
import { CopilotIcon } from '../../../assistant/shared/copilotIcons';
import { CopilotSpinner } from '../../../assistant/shared/copilotParts';

interface CopilotActionButtonProps {
  id: string;
  label: string;
  /** The main thing to do, in the colour for it. */
  confirm?: boolean;
  disabled?: boolean;
  isMessageLoading: boolean;
  onClick: () => void;
  endAdornment?: ReactNode;
}

/**
 * `confirm` stays in the rest props, so it reaches both the button and the icon. Loading disables
 * the button whatever `disabled` says, so a second tap can't ask again meanwhile.
 */
export function CopilotActionButton({
  label,
  disabled,
  isMessageLoading,
  endAdornment,
  ...button
}: CopilotActionButtonProps) {
  return (
    <ClassicButton
      {...button}
      disabled={disabled || isMessageLoading}
      label={
        isMessageLoading ? (
          <CopilotSpinner />
        ) : (
          <>
            <CopilotIcon confirm={button.confirm} />
            {label}
            {endAdornment}
          </>
        )
      }
    />
  );
}
