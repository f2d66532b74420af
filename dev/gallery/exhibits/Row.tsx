/*
 * Lines its children up in a row that wraps, each boxed in a div that becomes the flex item.
 */
import { Children, type ReactNode } from 'react';

export function Row({ children }: { children: ReactNode }) {
  return (
    <div
      style={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '28px 12px', marginBottom: 28 }}
    >
      {Children.map(children, (child) => (
        <div>{child}</div>
      ))}
    </div>
  );
}
