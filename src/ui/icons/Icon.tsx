import type { SVGProps } from 'react';

export interface IconProps extends SVGProps<SVGSVGElement> {
  /** Width and height in pixels. */
  size?: number;
}

/**
 * The frame of every icon: a grid of 24 by 24, one line width, the colour of the text around it.
 * Icons are decoration for screen readers, so the button around one needs a label.
 */
export function Icon({ size = 24, style, ...props }: IconProps) {
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
      focusable={false}
      // Beside a long text, the text breaks and the icon stays as large as it is.
      style={{ flexShrink: 0, ...style }}
      {...props}
    />
  );
}
