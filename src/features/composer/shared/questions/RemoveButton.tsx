import { useTexts } from '../../../../i18n/useTexts';
import { CloseButton } from '../../../../ui/buttons/CloseButton';
import { coverTap } from '../../../../ui/navigation/guardTaps';

/** Takes a question or an option away. */
export function RemoveButton({ name, onClick }: { name: string; onClick: () => void }) {
  const { t } = useTexts('global');
  function remove() {
    // The next question or option moves up under the finger, where a second tap would remove it, too.
    coverTap();
    onClick();
  }
  return <CloseButton aria-label={`${t('remove')}: ${name}`} onClick={remove} />;
}
