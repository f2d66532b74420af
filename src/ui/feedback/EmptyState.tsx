import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { EmptyStateIllustration } from '../illustrations/EmptyStateIllustration';

export interface EmptyStateProps extends ComponentProps<'div'> {
  /** For a coloured page. */
  useWhite?: boolean;
}

/** Stands where nothing is: a picture above what there is to say about it. */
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
