import { useIsRTL } from '../../core/session/AppContext';
import { Icon, type IconProps } from './Icon';

/** A paper plane. It flies the way the text runs. */
export function SendIcon(props: IconProps) {
  const transform = useIsRTL() ? 'rotate(180)' : undefined;
  return (
    <Icon size={17} transform={transform} {...props}>
      <path d="m3 4 18 8-18 8 3-8zM6 12h6" />
    </Icon>
  );
}
