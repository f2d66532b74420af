import styled from '@emotion/styled';
import type { ReactNode } from 'react';

interface PromptCellProps {
  /** The input's placeholder, once more. */
  prompt?: string;
  /** Around the prompt, so that it stands where the typed text will. */
  padding: string;
  /** The width that it keeps: what stands beside it goes below where large letters need the room. */
  room?: string;
  /** The input. */
  children: ReactNode;
}

/** Draws the placeholder of an input in place of the browser, which cuts it where large letters need a second line. */
export function PromptCell({ prompt, padding, room = '0', children }: PromptCellProps) {
  return (
    <Cell style={{ flexBasis: room }}>
      {children}
      <Prompt aria-hidden style={{ padding }}>
        {prompt}
      </Prompt>
    </Cell>
  );
}

const Cell = styled.div({
  flexGrow: 1,
  minWidth: 0,
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  alignItems: 'end',
  '& > *': { gridArea: '1 / 1' },
  'input::placeholder': { color: 'transparent' },
  'input:not(:placeholder-shown) + span': { visibility: 'hidden' },
});

const Prompt = styled.span(({ theme }) => ({
  color: theme.colors.historyRecordDescription,
  overflowWrap: 'break-word',
  pointerEvents: 'none',
}));
