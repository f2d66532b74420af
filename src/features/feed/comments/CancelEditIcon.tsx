/*
 * Draws a white cross on a grey disc; a caller's props override size and stroke.
 */
import { Icon, type IconProps } from '../../../ui/icons/Icon';

export function CancelEditIcon(props: IconProps) {
  return (
    <Icon size={20} stroke="#fff" strokeWidth={1.8} {...props}>
      <circle cx="12" cy="12" r="12" fill="#8692A7" stroke="none" />
      <path d="m8 8 8 8M16 8l-8 8" />
    </Icon>
  );
}
