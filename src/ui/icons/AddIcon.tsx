/*
 * Draws a plus sign with the frame's own size and colour.
 */
import { Icon, type IconProps } from './Icon';

export function AddIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M12 5v14M5 12h14" />
    </Icon>
  );
}
