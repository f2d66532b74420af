/*
 * Shows a label in a pill whose background follows the status flags. The flags are picked out of
 * the props, so they don't end up on the element as attributes, while the rest passes through.
 */
import styled from '@emotion/styled';
import type { HTMLAttributes } from 'react';
import { EllipsisText } from './EllipsisText';

/**
 * The order is the precedence: with `pending` and `warning` both set, the search stops at
 * `pending`. With none set, the pill gets no background.
 */
const STATUSES = ['success', 'pending', 'unknown', 'neutral', 'warning'] as const;

/** The first of these that is set gives the colour. */
type StatusFlags = { [Status in (typeof STATUSES)[number]]?: boolean };

interface StatusPillProps extends StatusFlags, HTMLAttributes<HTMLDivElement> {
  label: string;
}

export function StatusPill({
  label,
  success,
  pending,
  unknown,
  neutral,
  warning,
  ...props
}: StatusPillProps) {
  const flags: StatusFlags = { success, pending, unknown, neutral, warning };
  return (
    <Pill status={STATUSES.find((status) => flags[status])} {...props}>
      <EllipsisText text={label} />
    </Pill>
  );
}

const Pill = styled.div<{ status?: keyof StatusFlags }>(({ theme, status }) => ({
  ...theme.flexCenter,
  display: 'inline-flex',
  minWidth: 80,
  maxWidth: '100%',
  minHeight: 20,
  padding: '0 10px',
  borderRadius: 100,
  color: theme.colors.darkTitle,
  fontSize: '0.75rem',
  background: status && theme.colors.tvStatus[status],
}));
