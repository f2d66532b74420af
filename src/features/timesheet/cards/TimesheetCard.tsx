import styled from '@emotion/styled';
import type { CSSProperties, ReactNode } from 'react';

export enum TimesheetCardColor {
  Primary = 'primary',
  Secondary = 'Secondary',
  Text = 'Text',
  Attest = 'Attest',
}

const BACKGROUNDS = {
  [TimesheetCardColor.Primary]: '#fff',
  [TimesheetCardColor.Secondary]: '#eaf2fc',
  [TimesheetCardColor.Text]: '#f5f5f9',
  [TimesheetCardColor.Attest]: '#fafbfc',
};

interface TimesheetCardProps extends Pick<CSSProperties, 'height' | 'maxHeight' | 'minHeight'> {
  color?: TimesheetCardColor;
  /** For a long text: the card keeps its height, and the text scrolls. */
  scrollable?: boolean;
  children: ReactNode;
}

export function TimesheetCard({
  color = TimesheetCardColor.Primary,
  scrollable,
  height = 'auto',
  maxHeight = 100,
  minHeight = 60,
  children,
}: TimesheetCardProps) {
  const style = { background: BACKGROUNDS[color], ...(scrollable && { height, maxHeight, minHeight }) };
  if (!scrollable) return <Panel style={style}>{children}</Panel>;
  // Without the focus a keyboard could not scroll it. The employer's text may be in another language than the screen.
  return (
    <ScrollingPanel style={style} tabIndex={0} dir="auto">
      {children}
    </ScrollingPanel>
  );
}

const Panel = styled.div({ border: '1px solid #e0e3e8', borderRadius: 8 });

const ScrollingPanel = styled(Panel)({
  padding: '5px 8px 5px 10px',
  overflow: 'auto',
  textAlign: 'start',
});
