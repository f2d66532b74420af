import { Icon } from './Icon';

interface BadgeIconProps {
  /** The badge's own sign. A medal stands for one that only the product's icon font could show. */
  unicode?: string | null;
  color?: string;
  size?: number;
}

/** Stands for a skill or a reward of a worker. Write the name of the badge beside it: screen readers skip icons. */
export function BadgeIcon({ unicode, color = 'currentColor', size = 24 }: BadgeIconProps) {
  const isDrawable = /^\P{Private_Use}\p{Mark}?$/u.test(unicode ?? '');
  return (
    <Icon size={size} color={color}>
      {isDrawable ? (
        <text x="12" y="18" textAnchor="middle" fontSize="18" fill="currentColor" stroke="none">
          {unicode}
        </text>
      ) : (
        <path d="m8.2 13.6-1.7 8L12 18.5l5.5 3.1-1.7-8M18.5 8.5a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0Z" />
      )}
    </Icon>
  );
}
