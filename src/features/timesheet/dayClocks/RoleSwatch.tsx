/** The colour of a work role before its name. */
export const RoleSwatch = ({ color }: { color?: string }) => (
  <span
    style={{
      display: 'inline-block',
      flexShrink: 0,
      width: 12,
      height: 12,
      borderRadius: 2,
      background: color,
    }}
  />
);
