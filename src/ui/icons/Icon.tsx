import type { SVGProps } from 'react';

/** To turn or mirror an icon, turn what it draws: WebKit takes no notice of a `transform` on the frame itself. */
export interface IconProps extends Omit<SVGProps<SVGSVGElement>, 'transform'> {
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
