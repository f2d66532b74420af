import { MirroredIcon } from './ChevronIcons';
import type { IconProps } from './Icon';

/** A paper plane. It flies the way the text runs. */
export function SendIcon(props: IconProps) {
  return (
    <MirroredIcon size={17} {...props}>
      <path d="m3 4 18 8-18 8 3-8zM6 12h6" />
    </MirroredIcon>
  );
}
