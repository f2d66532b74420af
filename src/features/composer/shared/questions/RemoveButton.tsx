import styled from '@emotion/styled';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../../ui/icons/CloseIcon';

/** Takes a question or an option away. */
export function RemoveButton({ name, onClick }: { name: string; onClick: () => void }) {
  const { t } = useTexts('global');
  return (
    <Cross aria-label={`${t('remove')}: ${name}`} onClick={onClick}>
      <CloseIcon size={20} />
    </Cross>
  );
}

const Cross = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 44,
  height: 44,
}));
