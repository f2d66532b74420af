import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { buildElementId } from '../buildElementId';
import { PlainButton } from '../buttons/PlainButton';
import { MoreIcon } from '../icons/actionIcons';
import { OnDemand } from '../OnDemand';
import { touchArea } from '../theme/touchArea';
import { usePopover } from './usePopover';

export interface MenuAction {
  text: string;
  handleClick: () => void;
  Icon?: ReactNode;
  id?: string;
}

interface ActionsMenuProps {
  items: MenuAction[];
  /** Takes no more room than its dots. */
  small?: boolean;
  /** Leaves out the space before the button. */
  channel?: boolean;
  /** Stands in the place of the dots. */
  buttonText?: ReactNode;
  /** Drawn in place of the whole button. A tap on it opens the menu. */
  Button?: ReactNode;
  /** Names a `Button` for product analytics. */
  pendoModuleName?: string;
  disabled?: boolean;
}

/** "More": a button that opens a list of actions. Without any action there is no button. */
export function ActionsMenu({
  items,
  small,
  channel,
  buttonText,
  Button,
  pendoModuleName,
  disabled,
}: ActionsMenuProps) {
  const { t } = useTexts('global');
  const { isOpen, button, place } = usePopover('menu');
  const Trigger = Button ? BareTrigger : MoreButton;
  if (items.length === 0) return null;
  return (
    <span style={{ display: 'inline-flex', paddingInlineStart: channel ? 0 : 8 }}>
      <Trigger
        {...button}
        id={Button && pendoModuleName ? buildElementId(pendoModuleName, 'Settings_button') : undefined}
        data-small={small}
        disabled={disabled}
        aria-label={buttonText ? undefined : t('more-options')}
      >
        {Button ?? buttonText ?? <MoreIcon />}
      </Trigger>
      <OnDemand load={loadList} isOpen={isOpen} onFailure={place.close}>
        {({ ActionsMenuList }) => <ActionsMenuList {...place} items={items} />}
      </OnDemand>
    </span>
  );
}

const loadList = () => import('./ActionsMenuList');

const BareTrigger = styled(PlainButton)({ ...touchArea, display: 'inline-flex' });

const MoreButton = styled(BareTrigger)(({ theme }) => ({
  ...theme.flexCenter,
  padding: 13,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  color: theme.colors.inputTextColor,
  '& svg': { color: theme.colors.buttonSupport },
  '&:disabled': { opacity: 0.5 },
  '&[data-small=true]': { padding: 0, '& svg': { width: '0.75em', height: '0.75em' } },
}));
