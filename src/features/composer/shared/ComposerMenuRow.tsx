import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { PlainButton } from '../../../ui/buttons/PlainButton';

interface ComposerMenuRowProps {
  id?: string;
  icon: ReactNode;
  label: string;
  endAdornment?: ReactNode;
  /** Without it, the row is the content of a label. */
  onClick?: () => void;
  disabled?: boolean;
}

/** One thing to add to a text: a row as wide as the phone. */
export function ComposerMenuRow({ icon, label, endAdornment, ...button }: ComposerMenuRowProps) {
  return (
    <Row {...(button.onClick ? { as: PlainButton, ...button } : { id: button.id })}>
      {icon}
      {label}
      {endAdornment && <End>{endAdornment}</End>}
    </Row>
  );
}

const Row = styled.span(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  minHeight: 48,
  padding: '8px 20px',
  borderBottom: `1px solid ${theme.colors.itemBorder}`,
  color: theme.colors.textMain,
  fontSize: `${15 / 16}rem`,
  textAlign: 'start',
}));

const End = styled.span({ marginInlineStart: 'auto' });
