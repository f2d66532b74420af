/*
 * Draws two line icons as SVG shapes inside the shared `Icon`, which takes the size, the stroke
 * width and, for one, a colour.
 */
import { Icon } from '../../../ui/icons/Icon';

export const PlusCircleIcon = () => (
  <Icon size={22} strokeWidth={1.5}>
    <circle cx={12} cy={12} r={10} />
    <path d="M12 7v10M7 12h10" />
  </Icon>
);

/** Two shops side by side. */
export const WorkplacesIcon = () => (
  <Icon size={96} strokeWidth={0.75} color="#313d92">
    <path d="M2 20h20M3.500 20v-9h8v9M2.500 11l1.500-5h7l1.500 5ZM6 20v-4h3v4M12.500 8H20l1.500 4h-9M13.500 12v8M20.500 12v8M15.500 15h3" />
  </Icon>
);
