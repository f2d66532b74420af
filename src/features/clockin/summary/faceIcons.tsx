/*
 * Draws a round face as an SVG in the current text colour; only the mouth differs between sad and
 * happy.
 */
import type { IconProps } from '../../../ui/icons/Icon';

function Face({ size = 57, mouth, ...props }: IconProps & { mouth: string }) {
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 57 57"
      fill="none"
      stroke="currentColor"
      strokeWidth={3}
      strokeLinecap="round"
      aria-hidden
      focusable={false}
      {...props}
    >
      <circle cx="28.5" cy="28.5" r="26" />
      <path d="M20 22v2M37 22v2" strokeWidth={5} />
      <path d={mouth} />
    </svg>
  );
}

/**
 * The mouth's control point lies 9 above its ends, at y 31 against 40, so the corners hang down.
 */
export const SadFaceIcon = (props: IconProps) => <Face mouth="M18 40q10.5-9 21 0" {...props} />;

export const HappyFaceIcon = (props: IconProps) => <Face mouth="M18 35q10.5 9 21 0" {...props} />;
