import { useTexts } from '../../../i18n/useTexts';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { MessengerHeaderButton } from './paneHeader';

export function PaneCloseButton({ id, close }: { id?: string; close: () => void }) {
  const { t } = useTexts('messenger');
  return (
    <MessengerHeaderButton id={id} type="button" aria-label={t('close')} onClick={close}>
      <CloseIcon />
    </MessengerHeaderButton>
  );
}
