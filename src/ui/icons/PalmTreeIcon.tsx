/*
 * Draws a palm tree whose trunk and fronds all start from one point, the top of the trunk.
 */
import { Icon, type IconProps } from './Icon';

/** Stands for time off. */
export function PalmTreeIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M12 8c2 4 2 9 0 14M12 8C9 5 5 6 3 10M12 8c3-3 7-2 9 2M12 8c-4 0-6 3-6 7M12 8c4 0 6 3 6 7M12 8c0-3 2-5 5-5" />
    </Icon>
  );
}
