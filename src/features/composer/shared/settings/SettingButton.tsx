import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { IconButton } from '../../../../ui/buttons/IconButton';
import { Tooltip } from '../../../../ui/labels/Tooltip';

interface SettingButtonProps {
  id: string;
  /** Says how the setting is. */
  label: string;
  icon: ReactNode;
  isOn: boolean;
  /** Of the icon while the setting is on. */
  color?: string;
  /** Stands at the far end of the row. */
  isLast?: boolean;
  onClick: () => void;
  opensDialog?: boolean;
}

/** One setting of a composer: an icon, which explains itself at a tap. */
export function SettingButton({ label, icon, isOn, opensDialog, ...button }: SettingButtonProps) {
  return (
    <Tooltip
      plain
      customColor="rgb(209, 209, 209)"
      content={label}
      target={
        <Round
          {...button}
          aria-label={label}
          {...(opensDialog ? { 'aria-haspopup': 'dialog' } : { 'aria-pressed': isOn })}
          data-on={isOn}
        >
          {icon}
        </Round>
      }
    />
  );
}

const Round = styled(IconButton, {
  shouldForwardProp: (name) => name !== 'color' && name !== 'isLast',
})<Pick<SettingButtonProps, 'color' | 'isLast'>>(({ theme, color, isLast }) => ({
  marginInlineStart: isLast ? 'auto' : undefined,
  borderRadius: theme.dimensions.borderRadCard,
  color: '#D1D1D1',
  '&[data-on=true]': { color: color ?? theme.colors.primary },
}));
