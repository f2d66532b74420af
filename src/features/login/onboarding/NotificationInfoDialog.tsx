import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/openDialog';

export function NotificationInfoDialog({ label, isOpen, close }: { label: string } & DialogProps<void>) {
  const { t } = useTexts(['onboard', 'global']);
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={label}
      description={
        <ul style={{ margin: 0, paddingInlineStart: 20, textAlign: 'start' }}>
          <li>{t('NotificationInfo.default.what')}</li>
          <li>{t('NotificationInfo.default.when')}</li>
          <li>{t('NotificationInfo.default.frequency')}</li>
        </ul>
      }
      cancelText={t('global:close')}
      onCancel={() => close()}
    />
  );
}
