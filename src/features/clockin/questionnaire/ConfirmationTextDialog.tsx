/*
 * Shows a piece of HTML under a warning sign, with one button to dismiss it. It keeps no state of
 * its own: the parent opens and closes it through its props.
 */
import Dialog from '@mui/material/Dialog';
import { useId } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { ActionButton } from '../parts/ActionButton';
import { Divider } from '../parts/Divider';
import { WarningSign } from '../parts/WarningSign';

interface ConfirmationTextDialogProps {
  open: boolean;
  /** HTML. */
  message: string;
  /**
   * Called by the button, a tap beside the dialog and the Escape key alike. The dialog stays until
   * the parent sets open to false.
   */
  onClose: () => void;
}

/** What the employer has to say about the answer that was just tapped. */
export function ConfirmationTextDialog({ open, message, onClose }: ConfirmationTextDialogProps) {
  const { t } = useTexts('clockIn');
  // The dialog has no title, so the message itself names it for screen readers through this id.
  const messageId = useId();
  return (
    <Dialog
      open={open}
      onClose={onClose}
      aria-labelledby={messageId}
      slotProps={{ paper: { sx: { borderRadius: '6px' } } }}
    >
      <div style={{ padding: 16, textAlign: 'center' }}>
        <WarningSign size={34} />
        <SafeHtml id={messageId} html={message} profile="document" dir="auto" style={{ marginTop: 8 }} />
      </div>
      <Divider />
      <ActionButton variant="text" onClick={onClose}>
        {t('button-label-ok')}
      </ActionButton>
    </Dialog>
  );
}
