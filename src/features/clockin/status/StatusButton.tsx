import styled from '@emotion/styled';
import { type ComponentType, use, useId } from 'react';
import type { IconProps } from '../../../ui/icons/Icon';
import { StatusChangeRequestedContext } from './StatusChangeRequestedContext';

interface StatusButtonProps {
  icon: ComponentType<IconProps>;
  caption: string;
  onClick: () => void;
  disabled?: boolean;
  outlined?: boolean;
}

/** An icon to tap, and below it what it does. While the host opens what was asked for, it takes no tap. */
export function StatusButton({ icon: Icon, caption, onClick, disabled, outlined }: StatusButtonProps) {
  const isRequested = use(StatusChangeRequestedContext);
  const captionId = useId();
  return (
    <Column>
      <Face
        type="button"
        aria-labelledby={captionId}
        data-outlined={outlined}
        disabled={disabled || isRequested}
        onClick={onClick}
      >
        <Icon />
      </Face>
      <span id={captionId}>{caption}</span>
    </Column>
  );
}

const Column = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  gap: 4,
  // Where its words don't fit, large letters take another line of buttons.
  minWidth: 'min-content',
  color: theme.colors.tableCell,
  fontSize: '0.85rem',
  textAlign: 'center',
}));

const Face = styled.button(({ theme }) => ({
  ...theme.flexCenter,
  width: '100%',
  minHeight: 48,
  border: `1px solid ${theme.colors.primary}`,
  borderRadius: 8,
  background: theme.colors.primary,
  boxShadow: '0 1px 4px rgba(37, 40, 43, 0.25)',
  color: theme.colors.bgMain,
  cursor: 'pointer',
  '&[data-outlined=true]': {
    background: theme.colors.bgMain,
    boxShadow: 'none',
    color: theme.colors.primary,
  },
  '&:disabled': { opacity: 0.45, boxShadow: 'none', cursor: 'default' },
}));
