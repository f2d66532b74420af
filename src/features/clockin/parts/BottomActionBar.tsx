import styled from '@emotion/styled';
import { type ReactNode, useEffect, useRef, useState } from 'react';

interface BottomActionBarProps {
  children: ReactNode;
  /** How many pixels the bar stands above the bottom, where a keyboard would cover it. */
  raisedBy?: number;
}

/** What the worker can do, always in reach at the bottom of the screen. The content above keeps room for it. */
export function BottomActionBar({ children, raisedBy = 0 }: BottomActionBarProps) {
  const bar = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const observer = new ResizeObserver(() => setHeight(bar.current?.offsetHeight ?? 0));
    if (bar.current) observer.observe(bar.current);
    return () => observer.disconnect();
  }, []);
  return (
    <div style={{ height }}>
      <Bar
        ref={bar}
        style={{ bottom: raisedBy }}
        // A tap that took the focus from the field would close the keyboard, and the button would leave the finger.
        onMouseDown={(event) => raisedBy && event.preventDefault()}
      >
        {children}
      </Bar>
    </div>
  );
}

const Bar = styled.div(({ theme }) => ({
  position: 'fixed',
  insetInline: 0,
  padding: '12px 16px calc(12px + env(safe-area-inset-bottom))',
  borderTop: `1px solid ${theme.colors.divider}`,
  background: theme.colors.bgMain,
  textAlign: 'center',
}));
