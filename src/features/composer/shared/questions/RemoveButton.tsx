import { useTexts } from '../../../../i18n/useTexts';
import { CloseButton } from '../../../../ui/buttons/CloseButton';

/** Takes a question or an option away. */
export function RemoveButton({ name, onClick }: { name: string; onClick: () => void }) {
  const { t } = useTexts('global');
  return <CloseButton aria-label={`${t('remove')}: ${name}`} onClick={onClick} />;
}
