import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { CloseIcon } from '../icons/CloseIcon';
import { PlainButton } from './PlainButton';

/** A cross, large enough for a finger. It may hold another icon, and say something else than "Close". */
export function CloseButton({ children = <CloseIcon />, ...props }: ComponentProps<'button'>) {
  const { t } = useTexts('global');
  return (
    <Square aria-label={t('close')} {...props}>
      {children}
    </Square>
  );
}

const Square = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 44,
  height: 44,
}));
