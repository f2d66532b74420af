import styled from '@emotion/styled';
import { useTexts } from '../i18n/useTexts';
import { PlainButton } from '../ui/buttons/PlainButton';
import { CloseIcon } from '../ui/icons/CloseIcon';

/** Stands in for the cross of a screen that nothing else closes, while that screen isn't to be seen. */
export function ClosingCross({ close }: { close?: () => void }) {
  const { t } = useTexts('global');
  return (
    close && (
      <Corner aria-label={t('close')} onClick={close}>
        <CloseIcon size={24} color="currentColor" />
      </Corner>
    )
  );
}

/** Where the screen's own header has it. */
const Corner = styled(PlainButton)(({ theme }) => ({
  position: 'fixed',
  insetBlockStart: 4,
  insetInlineStart: 8,
  padding: 10,
  color: theme.colors.primary,
}));
