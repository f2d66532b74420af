import type { FormEventHandler, ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';

interface EditDialogProps {
  isOpen: boolean;
  close: () => void;
  title: string;
  /** There is nothing to save yet, or it is being saved. */
  isUpdateDisabled?: boolean;
  update: FormEventHandler & (() => unknown);
  children: ReactNode;
}

/** The frame of a dialog that changes part of the profile. A tap beside it doesn't throw away what is typed. */
export function EditDialog({ isOpen, close, title, isUpdateDisabled, update, children }: EditDialogProps) {
  const { t } = useTexts('global');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={title}
      description={
        <form noValidate onSubmit={update} style={{ textAlign: 'start' }}>
          {children}
          <input type="submit" hidden disabled={isUpdateDisabled} />
        </form>
      }
      approveText={t('update')}
      approveDisabled={isUpdateDisabled}
      onApprove={update}
      cancelText={t('close')}
      onCancel={close}
      onClose={(reason) => reason !== 'backdropClick' && close()}
    />
  );
}
