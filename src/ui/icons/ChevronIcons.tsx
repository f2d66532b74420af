import styled from '@emotion/styled';
import { Icon, type IconProps } from './Icon';

/** "Previous" and "next" point the other way where the page reads from right to left. */
export const MirroredIcon = styled(Icon)({ '[dir="rtl"] &': { transform: 'scaleX(-1)' } });

export function ChevronLeftIcon(props: IconProps) {
  return (
    <MirroredIcon color="#8694AB" {...props}>
      <path d="m15 6-6 6 6 6" />
    </MirroredIcon>
  );
}

export function ChevronRightIcon(props: IconProps) {
  return (
    <MirroredIcon color="#8694AB" {...props}>
      <path d="m9 6 6 6-6 6" />
    </MirroredIcon>
  );
}

/** The mark of a select. */
export function ChevronDownIcon(props: IconProps) {
  return (
    <Icon size={20} color="#3D3D3D" strokeWidth={1.5} {...props}>
      <path d="m6 9 6 6 6-6" />
    </Icon>
  );
}
