import { useTexts } from '../../../../i18n/useTexts';
import { CloseButton } from '../../../../ui/buttons/CloseButton';
import { coverTap } from '../../../../ui/navigation/guardTaps';

/** Takes a question or an option away. */
export function RemoveButton({ name, onClick }: { name: string; onClick: () => void }) {
  const { t } = useTexts('global');
  function remove() {
    // The next one moves up under the finger, and looks the same while it is empty.
    coverTap();
    onClick();
  }
  return <CloseButton aria-label={`${t('remove')}: ${name}`} onClick={remove} />;
}
