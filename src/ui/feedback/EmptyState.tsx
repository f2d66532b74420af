import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { EmptyStateIllustration } from '../illustrations/EmptyStateIllustration';

export interface EmptyStateProps extends ComponentProps<'div'> {
  /** For a coloured page. */
  useWhite?: boolean;
}

/** Stands in place of content that isn't there: a picture, and below it what there is to say. */
export function EmptyState({ useWhite, children, ...props }: EmptyStateProps) {
  return (
    <Box {...props}>
      <EmptyStateIllustration useWhite={useWhite} />
      {children}
    </Box>
  );
}

const Box = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  padding: 16,
  textAlign: 'center',
}));
