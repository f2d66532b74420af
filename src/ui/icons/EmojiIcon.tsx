/*
 * Draws a smiling face; its eyes are tiny strokes with round ends.
 */
import { Icon, type IconProps } from './Icon';

export function EmojiIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18M8.5 14.5a4 4 0 0 0 7 0M9 9.5h.01M15 9.5h.01" />
    </Icon>
  );
}
