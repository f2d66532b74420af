/*
 * Draws the pictures of an attestation as inline SVG. The success and error pictures hand a
 * colour, a disc fill and a path to one shared frame, which sets the path in white on a disc with
 * faint rings around it. The menu dots go through the general icon instead, and the pending
 * picture is drawn whole with fixed colours.
 */
import type { ReactNode, SVGProps } from 'react';
import { Icon, type IconProps } from '../../../ui/icons/Icon';

/**
 * The props are spread after the colour and stroke width, so a caller's own values win over these
 * defaults.
 */
export function MoreVerticalIcon(props: IconProps) {
  return (
    <Icon color="#989898" strokeWidth={2.5} {...props}>
      <path d="M12 5v.01M12 12v.01M12 19v.01" />
    </Icon>
  );
}

/**
 * The path is drawn in the frame's box of 62 by 62 and has to stay within the disc of radius 14
 * around 31,31.
 */
export const SuccessRingsIcon = (props: SVGProps<SVGSVGElement>) => (
  <Rings color="#66BB6A" disc="#66BB6A" {...props}>
    <path d="m24.5 31.5 4.5 4.5 9-9.5" />
  </Rings>
);

export const ErrorRingsIcon = (props: SVGProps<SVGSVGElement>) => (
  <Rings color="#F44336" disc="#E53935" {...props}>
    <path d="m26 26 10 10M36 26 26 36" />
  </Rings>
);

/**
 * Takes `disc` and `children` out of the props so that the svg element doesn't get them. The
 * `color` stays in the rest and lands on the svg, where the rings read it as `currentColor`.
 */
function Rings({
  disc,
  children,
  ...props
}: SVGProps<SVGSVGElement> & { disc: string; children: ReactNode }) {
  // The rings are full circles on top of each other, so they grow denser inwards: 12% outside,
  // about 23% within radius 25 and about 32% within radius 20.
  return (
    <svg width="62" height="62" viewBox="0 0 62 62" fill="none" aria-hidden focusable={false} {...props}>
      {[30, 25, 20].map((radius) => (
        <circle key={radius} cx="31" cy="31" r={radius} fill="currentColor" opacity={0.12} />
      ))}
      <circle cx="31" cy="31" r="14" fill={disc} />
      <g stroke="#fff" strokeWidth="2.5" strokeLinecap="round" strokeLinejoin="round">
        {children}
      </g>
    </svg>
  );
}

/** A timesheet that waits for its reader. */
export function PendingIllustration() {
  return (
    <svg width="62" height="62" viewBox="0 0 62 62" fill="none" aria-hidden focusable={false}>
      <circle cx="31" cy="31" r="30" fill="#eaf2fc" />
      <rect x="19" y="15" width="24" height="32" rx="3" fill="#fff" stroke="#9fb3d1" strokeWidth="2" />
      <path d="M24 24h14M24 30h14M24 36h8" stroke="#9fb3d1" strokeWidth="2" strokeLinecap="round" />
      <circle cx="42" cy="43" r="8" fill="#eba006" />
      <path d="M42 38.5v5h3.5" stroke="#fff" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round" />
    </svg>
  );
}
