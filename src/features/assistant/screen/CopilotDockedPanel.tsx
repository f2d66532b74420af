import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { usePageWidth } from './usePageWidth';

interface CopilotDockedPanelProps {
  chatSide: 'left' | 'right';
  children: ReactNode;
}

const PANEL_WIDTH = 415;
/** Of the column in the middle of the console's pages. */
const CONTENT_WIDTH = 1200;

/** Stands beside the page's content where there is room, and over its edge where there is none. */
export function CopilotDockedPanel({ chatSide, children }: CopilotDockedPanelProps) {
  const margin = Math.max(0, (usePageWidth() - CONTENT_WIDTH) / 2);
  const offset = margin <= PANEL_WIDTH ? margin : margin - PANEL_WIDTH;
  return <Panel style={{ [chatSide]: offset }}>{children}</Panel>;
}

const Panel = styled.div({
  position: 'fixed',
  top: 177,
  bottom: 0,
  zIndex: 20_000,
  width: PANEL_WIDTH,
  border: '1px solid #e5e5e5',
  borderRadius: '8px 8px 0 0',
  boxShadow: '0 2px 12px rgb(0 0 0 / 10%)',
});
