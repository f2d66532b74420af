import styled from '@emotion/styled';
import { type ReactNode, useEffect, useRef, useState } from 'react';

/** What the worker can do, always in reach at the bottom of the screen. The content above keeps room for it. */
export function BottomActionBar({ children }: { children: ReactNode }) {
  const bar = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const observer = new ResizeObserver(() => setHeight(bar.current?.offsetHeight ?? 0));
    if (bar.current) observer.observe(bar.current);
    return () => observer.disconnect();
  }, []);
  return (
    <div style={{ height }}>
      <Bar ref={bar}>{children}</Bar>
    </div>
  );
}

const Bar = styled.div(({ theme }) => ({
  position: 'fixed',
  insetInline: 0,
  bottom: 0,
  padding: '12px 16px calc(12px + env(safe-area-inset-bottom))',
  borderTop: `1px solid ${theme.colors.divider}`,
  background: theme.colors.bgMain,
  textAlign: 'center',
}));
