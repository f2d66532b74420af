/**
 * A small rounded square in a role's colour, grey without one.
 */
export function WorkRoleSwatch({ color = '#bdbdbd' }: { color?: string }) {
  return (
    <span style={{ flexShrink: 0, width: '2rem', height: '2rem', borderRadius: 4, background: color }} />
  );
}
