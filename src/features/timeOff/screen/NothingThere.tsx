/*
 * Shows an illustration with a line of text below it, for a place that has nothing to list.
 */
import styled from '@emotion/styled';
import { EmptyStateIllustration } from '../../../ui/illustrations/EmptyStateIllustration';

export function NothingThere({ children }: { children: string }) {
  return (
    <Notice>
      <EmptyStateIllustration useWhite />
      <p>{children}</p>
    </Notice>
  );
}

const Notice = styled.div({ padding: 16, textAlign: 'center' });
