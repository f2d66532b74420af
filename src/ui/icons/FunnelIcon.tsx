/*
 * Draws a funnel in outline, 20 pixels large by default.
 */
import { Icon, type IconProps } from './Icon';

export function FunnelIcon(props: IconProps) {
  return (
    <Icon size={20} {...props}>
      <path d="M4 5h16l-6.5 7.5V18l-3 1.5v-7z" />
    </Icon>
  );
}
