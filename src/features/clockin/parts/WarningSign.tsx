/** A white exclamation mark on a yellow disc: the clock-in's sign that something is in the way. */
export function WarningSign({ size = 30 }: { size?: number }) {
  return (
    <svg width={size} height={size} viewBox="0 0 30 30" aria-hidden focusable={false}>
      <circle cx="15" cy="15" r="15" fill="#F6A609" />
      <path d="M15 7.5v9.5M15 22v.01" stroke="#fff" strokeWidth="3" strokeLinecap="round" />
    </svg>
  );
}
