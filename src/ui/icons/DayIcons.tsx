import { Icon, type IconProps } from './Icon';

/** Marks a time that is the next day's: "+1". */
export function PlusOneDayIcon(props: IconProps) {
  return (
    <Icon size={16} color="#0086E3" strokeWidth={2.5} {...props}>
      <path d="M3 13h8M7 9v8M15.5 8.5 19 6v13" />
    </Icon>
  );
}

/** A calendar sheet that turns: moves a time to the next day. */
export function NextDayIcon(props: IconProps) {
  return (
    <Icon size={16} color="#8492A9" {...props}>
      <path d="M11 20H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3M4 10h16M8 3v4M16 3v4" />
      <path color="#0086E3" stroke="currentColor" d="M14 17h7M18 14l3 3-3 3" />
    </Icon>
  );
}
