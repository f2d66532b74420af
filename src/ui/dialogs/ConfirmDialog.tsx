import Dialog from '@mui/material/Dialog';
import { type ReactNode, useId } from 'react';
import { useIsConsole } from '../../core/session/AppContext';
import { useTexts } from '../../i18n/useTexts';
import { ConsoleConfirmPanel } from './ConsoleConfirmPanel';
import { PhoneConfirmPanel } from './PhoneConfirmPanel';

export interface ConfirmDialogProps {
  isOpen: boolean;
  title?: string;
  description?: ReactNode;
  /** Without it there is no approve button. */
  onApprove?: () => void;
  /** Without it there is no cancel button. */
  onCancel?: () => void;
  /** Called by Escape, a tap beside the dialog and the close mark. Without it, they call `onCancel`. */
  onClose?: (reason?: 'escapeKeyDown' | 'backdropClick') => void;
  /** "OK" without one. */
  approveText?: string;
  /** "Cancel" without one. */
  cancelText?: string;
  approveDisabled?: boolean;
  cancelDisabled?: boolean;
  /** Warns of a step that can't be undone (phone only). */
  approveButtonStyle?: 'error';
  /** Shows a close mark in the corner (console only, and together with `onClose`). */
  showTimesIcon?: boolean;
  /** Draws the dialog where it stands, not at the end of the page. */
  disablePortal?: boolean;
  /** Lets the page behind it scroll. */
  disableScrollLock?: boolean;
}

export function ConfirmDialog({
  isOpen,
  disablePortal,
  disableScrollLock,
  approveText,
  cancelText,
  ...props
}: ConfirmDialogProps) {
  const { t } = useTexts('global');
  const id = useId();
  const Panel = useIsConsole() ? ConsoleConfirmPanel : PhoneConfirmPanel;
  /** A double tap must not answer twice: its second half meets the dialog while that fades away. */
  const whileOpen = (act?: () => void) => act && (() => isOpen && act());
  return (
    <Dialog
      open={isOpen}
      onClose={(_event, reason) => (props.onClose ?? props.onCancel)?.(reason)}
      disablePortal={disablePortal}
      disableScrollLock={disableScrollLock}
      aria-labelledby={props.title ? `${id}-title` : `${id}-description`}
      aria-describedby={`${id}-description`}
      slotProps={{ paper: { sx: { margin: 2, borderRadius: 0, background: 'none' } } }}
    >
      <Panel
        {...props}
        onApprove={whileOpen(props.onApprove)}
        onCancel={whileOpen(props.onCancel)}
        approveText={approveText || t('ok')}
        cancelText={cancelText || t('cancel')}
        titleId={`${id}-title`}
        descriptionId={`${id}-description`}
      />
    </Dialog>
  );
}

/** For the layouts of the phone and of the console. */
export interface ConfirmPanelProps
  extends Omit<ConfirmDialogProps, 'isOpen' | 'disablePortal' | 'disableScrollLock'> {
  approveText: string;
  cancelText: string;
  titleId: string;
  descriptionId: string;
}
