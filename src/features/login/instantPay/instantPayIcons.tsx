import type { SVGProps } from 'react';

/** The brand mark of instant pay: a coin that comes quickly. */
export function QellIcon({ size = 40, ...props }: SVGProps<SVGSVGElement> & { size?: number }) {
  return (
    <svg width={size} height={size} viewBox="0 0 40 40" fill="none" aria-hidden focusable={false} {...props}>
      <circle cx="23" cy="20" r="12" fill="#4F5DBA" />
      <path
        d="M26.5 15.5c-4-2-7 0-6 2.5s6 1.5 6 4.5-4 3.5-7 1.5M23 13v14"
        stroke="#fff"
        strokeWidth="2"
        strokeLinecap="round"
      />
      <path d="M4 14h6M2 20h6M4 26h6" stroke="#4F5DBA" strokeWidth="2" strokeLinecap="round" />
    </svg>
  );
}

/** A white arrow in a disc: on to instant pay. */
export function ArrowCircleIcon(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width="32" height="32" viewBox="0 0 32 32" fill="none" aria-hidden focusable={false} {...props}>
      <circle cx="16" cy="16" r="16" fill="#4F5DBA" />
      <path d="M10 16h12M17 11l5 5-5 5" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    </svg>
  );
}
