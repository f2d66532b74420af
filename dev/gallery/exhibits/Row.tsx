import { Children, type ReactNode } from 'react';

export function Row({ children }: { children: ReactNode }) {
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginBottom: 12 }}>
      {Children.map(children, (child) => (
        <div>{child}</div>
      ))}
    </div>
  );
}
