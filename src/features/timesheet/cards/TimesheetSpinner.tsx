import styled from '@emotion/styled';
import type { CSSProperties } from 'react';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';

/** Keeps the room of what is still loading. */
export function TimesheetSpinner({ height }: Pick<CSSProperties, 'height'>) {
  return (
    <Centre style={{ height }}>
      <SizedSpinner />
    </Centre>
  );
}

const Centre = styled.div(({ theme }) => theme.flexCenter);
