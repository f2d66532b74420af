import type { IconProps } from './Icon';

/** Where somebody is: a dot in a ring, as maps show it. */
export function LocationDotIcon({ size = 40, ...props }: IconProps) {
  return (
    <svg width={size} height={size} viewBox="0 0 40 40" fill="none" aria-hidden focusable={false} {...props}>
      <circle cx="20" cy="20" r="19.5" fill="#fff" stroke="#53585F" />
      <circle cx="20" cy="20" r="9" stroke="#0087E3" strokeWidth="2" />
      <circle cx="20" cy="20" r="5" fill="#0087E3" />
    </svg>
  );
}
