/*
 * Shows a notice that names the enterprise and can only be closed: it passes no approve action,
 * and close carries no value.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';

/** Says that only the employer can change the bank account. */
export function BankInfoDialog({
  enterpriseName,
  isOpen,
  close,
}: { enterpriseName: string } & DialogProps<void>) {
  // Keys without a prefix are looked up in the first namespace, onboard; global needs its prefix.
  const { t } = useTexts(['onboard', 'global']);
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('instant-pay.bank-account')}
      description={t('bank-info', { enterpriseName })}
      cancelText={t('global:close')}
      onCancel={() => close()}
    />
  );
}
