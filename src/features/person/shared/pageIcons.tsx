/*
 * Draws the round pictures that stand for the subject of a page. Each icon passes only its strokes
 * to `Disc`, which lays them over a filled circle and gives them size, width and colour. The icons
 * are hidden from screen readers, so the page has to say the same in words.
 */
import type { ReactNode } from 'react';

/** What a page of the sign-in is about, above its heading. */
export const ShieldCheckIcon = () => (
  <Disc>
    <path d="M12 3 4.5 6v5.5c0 4.6 3.1 7.9 7.5 9.5 4.4-1.6 7.5-4.9 7.5-9.5V6Z" />
    <path d="m8.8 12 2.3 2.3 4.2-4.4" />
  </Disc>
);

export const EmailIcon = () => (
  <Disc>
    <rect x="3" y="5.5" width="18" height="13" rx="2" />
    <path d="m3.5 7 8.5 6.5L20.5 7" />
  </Disc>
);

export const SuccessCheckIcon = () => (
  <Disc color="#41ab2e" background="#e3f5e0">
    <path d="m5 12.5 4.7 4.7L19 7.5" />
  </Disc>
);

export const LockIcon = () => (
  <Disc>
    <rect x="5" y="10.5" width="14" height="9.5" rx="2" />
    <path d="M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2" />
  </Disc>
);

export const ExpiredLinkIcon = () => (
  <Disc color="#c62828" background="#fde7e7">
    <circle cx="12" cy="12" r="8.5" />
    <path d="M12 7v5l3 2.500" />
  </Disc>
);

interface DiscProps {
  color?: string;
  background?: string;
  children: ReactNode;
}

/**
 * The strokes are drawn on a 24 by 24 grid: 1.6 × 24 is 38.4, and a margin of 16.8 on either side
 * makes 72.
 */
function Disc({ color = '#3f5dff', background = '#d0eeff', children }: DiscProps) {
  return (
    <svg width={72} height={72} viewBox="0 0 72 72" aria-hidden focusable={false} style={{ flex: 'none' }}>
      <circle cx={36} cy={36} r={36} fill={background} />
      <g
        transform="translate(16.8 16.8) scale(1.6)"
        fill="none"
        stroke={color}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {children}
      </g>
    </svg>
  );
}
