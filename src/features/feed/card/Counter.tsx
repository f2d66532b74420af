import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { HiddenText } from '../../../ui/labels/HiddenText';

interface CounterProps extends ComponentProps<'button'> {
  icon: ReactNode;
  /** What is counted, for those who don't see the icon. */
  label: string;
  count: number;
}

/** A number under a post. With `onClick` it is a button. */
export function Counter({ icon, label, count, ...props }: CounterProps) {
  return (
    <Figure as={props.onClick ? 'button' : 'span'} {...props}>
      {icon}
      <HiddenText>{label}</HiddenText>
      <span>{count}</span>
    </Figure>
  );
}

const Figure = styled.button(({ theme }) => ({
  position: 'relative',
  display: 'inline-flex',
  alignItems: 'center',
  gap: 6,
  minWidth: 44,
  minHeight: 44,
  padding: 0,
  border: 0,
  background: 'transparent',
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.postViews,
  fontWeight: 600,
  textAlign: 'inherit',
  'button&': { cursor: 'pointer' },
  '& > :last-child': { minWidth: 15 },
}));
