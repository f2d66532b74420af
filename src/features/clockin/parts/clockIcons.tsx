/*
 * Line drawings for the clock-in, each a single path inside a shared icon component that gets the
 * caller's props.
 */
import { MirroredIcon } from '../../../ui/icons/ChevronIcons';
import { Icon, type IconProps } from '../../../ui/icons/Icon';

/** An arrow that goes on after a stop. */
export function ResumeIcon(props: IconProps) {
  return (
    <MirroredIcon {...props}>
      <path d="M5 5v14M10 12h10M15.5 7.5 20 12l-4.5 4.5" />
    </MirroredIcon>
  );
}

/**
 * Two arrows in opposite directions. The drawing looks the same when mirrored top to bottom and
 * left to right together.
 */
export function TransferArrowsIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M4 8.5h16M16 4.5l4 4-4 4M20 16.5H4M8 12.5l-4 4 4 4" />
    </Icon>
  );
}

export function BuildingIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M5 21V4h14v17M3 21h18M10 21v-4h4v4M9 8h.01M15 8h.01M9 12h.01M15 12h.01" />
    </Icon>
  );
}
