/*
 * Draws the round close button of a pane and leaves the closing, and any question before it, to
 * the `close` it is given. The icon has no text, so the label names the button.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';

export function PaneCloseButton({ id, close }: { id?: string; close: () => void }) {
  const { t } = useTexts('messenger');
  return (
    <Round id={id} type="button" aria-label={t('close')} onClick={close}>
      <CloseIcon />
    </Round>
  );
}

const Round = styled(RoundIconButton)(({ theme }) => ({
  width: 36,
  height: 36,
  background: theme.colors.bgMain,
  color: theme.colors.closeIcon,
  '& svg': { width: 24, height: 24 },
}));
