/*
 * Draws signs for punches and maps each clock type to its sign. The begin and the end of a break
 * share one, so the sign alone doesn't tell them apart. As the map is a Record over `ClockType`, a
 * type added there won't compile until it has an entry here. Whoever reads the map must handle the
 * null of the two transitions.
 */
import type { ComponentType } from 'react';
import { MirroredIcon } from '../../../ui/icons/ChevronIcons';
import { Icon, type IconProps } from '../../../ui/icons/Icon';
import { ClockInIcon } from './ClockInIcon';
import type { ClockType } from './clockRecords';

/** An arrow that goes out. */
export function ClockOutIcon(props: IconProps) {
  return (
    <MirroredIcon {...props}>
      <path d="M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M9 12h11M16 7.5l4.5 4.5-4.5 4.5" />
    </MirroredIcon>
  );
}

/** A cup. */
export function RestBreakIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M4 9h13v6a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5ZM17 10h2a2 2 0 0 1 0 5h-2M8 3v2M12 3v2" />
    </Icon>
  );
}

/** A fork and a knife. */
export function MealIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M5 3v5a3 3 0 0 0 6 0V3M8 3v18M18 21V3c-2 1-4 4-4 9h4" />
    </Icon>
  );
}

/** The sign of each type of punch. A transfer has none. */
export const clockTypeIcons: Record<ClockType, ComponentType<IconProps> | null> = {
  ShiftBegin: ClockInIcon,
  ShiftEnd: ClockOutIcon,
  RestBreakBegin: RestBreakIcon,
  RestBreakEnd: RestBreakIcon,
  MealBreakBegin: MealIcon,
  MealBreakEnd: MealIcon,
  TransitionIn: null,
  TransitionOut: null,
};
