import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { type ReactNode, useId } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { Button } from '../buttons/Button';

interface PickerDialogProps {
  isOpen: boolean;
  title: string;
  cancel: () => void;
  /** Adds a button that picks nothing. */
  clear?: () => void;
  children: ReactNode;
}

/** The frame of a dialog that picks the value of a field. The choice is the answer: no button has to approve it. */
export function PickerDialog({ isOpen, title, cancel, clear, children }: PickerDialogProps) {
  const { t } = useTexts('global');
  const titleId = useId();
  return (
    <Dialog
      open={isOpen}
      onClose={cancel}
      aria-labelledby={titleId}
      // The dialog lies above the assistant's panel on the console.
      sx={{ zIndex: 21_000 }}
      slotProps={{ paper: { sx: { width: 340, maxWidth: 'calc(100% - 16px)', margin: 1, padding: 1 } } }}
    >
      <Title id={titleId}>{title}</Title>
      {children}
      <Footer>
        {clear && <Button type="button" label={t('clear')} onClick={clear} />}
        <Button type="button" label={t('cancel')} onClick={cancel} />
      </Footer>
    </Dialog>
  );
}

const Title = styled.h2(({ theme }) => ({
  margin: 8,
  color: theme.colors.title,
  fontSize: '1rem',
}));

const Footer = styled.div({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: 8 });
