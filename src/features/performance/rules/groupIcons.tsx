/*
 * Maps the name of a rule group to a small line icon. `drawGroupIcon` calls the matching function,
 * or draws `NextDayIcon` for a group without an entry.
 */
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { NextDayIcon } from '../../../ui/icons/DayIcons';
import { Icon } from '../../../ui/icons/Icon';

const look = { size: 18, strokeWidth: 1.75 };

/**
 * Keys must match the group's name exactly, case included: `Productivity` is found, `PRODUCTIVITY`
 * gets the fallback.
 */
const ICONS: Record<string, () => React.JSX.Element> = {
  ATTENDANCE: () => <ClockIcon {...look} />,
  WORKPREFERENCES: () => (
    <Icon {...look}>
      <path d="M4 7h10M18 7h2M4 17h2M10 17h10" />
      <circle cx="16" cy="7" r="2" />
      <circle cx="8" cy="17" r="2" />
    </Icon>
  ),
  // Each `h0` is a line of no length, seen only as its cap, so the wider stroke sets the dot's
  // size.
  APPENGAGEMENT: () => (
    <Icon {...look} strokeWidth={3}>
      <path d="M6 6h0M12 6h0M18 6h0M6 12h0M12 12h0M18 12h0M6 18h0M12 18h0M18 18h0" />
    </Icon>
  ),
  AVAILABILITY: () => (
    <Icon {...look}>
      <path d="M20 11a8 8 0 1 0-8 9M12 7v5h3" />
      <path stroke="#219f54" d="m15 18 2 2 4-4" />
    </Icon>
  ),
  SCHEDULING: () => (
    <Icon {...look}>
      <path d="M5 5h14v15H5ZM5 10h14M9 3v4M15 3v4M9 14h6" />
    </Icon>
  ),
  Productivity: () => (
    <Icon {...look}>
      <path d="M5 20v-6M12 20V9M19 20V4" />
    </Icon>
  ),
};

export const drawGroupIcon = (group: string) => (ICONS[group] ?? (() => <NextDayIcon {...look} />))();
