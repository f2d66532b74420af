/*
 * Draws an arrow pointing down at a line, grey by default.
 */
import { Icon, type IconProps } from './Icon';

export function DownloadIcon(props: IconProps) {
  return (
    <Icon size={20} color="#A0A4A8" {...props}>
      <path d="M12 4v11M7 10.5l5 5 5-5M5 20h14" />
    </Icon>
  );
}
