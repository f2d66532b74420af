import { Icon, type IconProps } from './Icon';

export function EyeIcon({ children, ...props }: IconProps) {
  return (
    <Icon {...props}>
      <path d="M2 12c2.2-4.3 5.7-6.5 10-6.5s7.8 2.2 10 6.5c-2.2 4.3-5.7 6.5-10 6.5S4.2 16.3 2 12Z" />
      <circle cx="12" cy="12" r="3" />
      {children}
    </Icon>
  );
}

/** A crossed-out eye: what stands beside it is hidden. */
export const EyeClosedIcon = (props: IconProps) => (
  <EyeIcon {...props}>
    <path d="m4 20 16-16" />
  </EyeIcon>
);
