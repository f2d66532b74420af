/*
 * Draws an alarm clock, small and grey unless the caller says otherwise.
 */
import { Icon, type IconProps } from './Icon';

export function ClockIcon(props: IconProps) {
  return (
    <Icon size={14} color="#95979A" {...props}>
      <circle cx="12" cy="13" r="8" />
      <path d="M12 8.5V13h3.5M2.5 6 6 3M21.5 6 18 3" />
    </Icon>
  );
}
