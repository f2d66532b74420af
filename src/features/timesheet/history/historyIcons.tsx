import type { IconProps } from '../../../ui/icons/Icon';

export function HistoryDotIcon({ color = '#0048a9' }: IconProps) {
  return (
    <svg width="10" height="10" viewBox="0 0 10 10" aria-hidden focusable={false}>
      <circle cx="5" cy="5" r="5" fill={color} />
    </svg>
  );
}

/** Stands in place of a picture when the system made the change. */
export function SystemTickIcon() {
  return (
    <svg width="24" height="14" viewBox="0 0 24 14" fill="none" aria-hidden focusable={false}>
      <path d="m4 7 5 5L20 2" stroke="#9dda71" strokeWidth="3" strokeLinecap="round" strokeLinejoin="round" />
    </svg>
  );
}
