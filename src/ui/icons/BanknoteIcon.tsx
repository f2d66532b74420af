/*
 * Draws a banknote; the marks beside its centre are tiny strokes that the frame's round line ends
 * turn into dots.
 */
import { Icon, type IconProps } from './Icon';

export function BanknoteIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M4 6h16a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1ZM6.5 12h.01M17.5 12h.01" />
      <circle cx="12" cy="12" r="2.5" />
    </Icon>
  );
}
