/*
 * Draws a round funnel button and, next to it, whatever its caller returns for the open state.
 * `usePopover` holds that state and supplies the button's props; the caller's function gets
 * `isOpen` and `place` on each render and decides itself whether to draw a popover.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { FunnelIcon } from '../../../ui/icons/FunnelIcon';
import { type PopoverPlace, usePopover } from '../../../ui/menus/usePopover';

interface FilterButtonProps {
  id?: string;
  isFiltered: boolean;
  /** Draws the `FilterPopover` while it is open. */
  children: (isOpen: boolean, place: PopoverPlace) => ReactNode;
}

/** Opens the filters of a list. It stands out while any filter is on. */
export function FilterButton({ id, isFiltered, children }: FilterButtonProps) {
  const { t } = useTexts('feed');
  const { isOpen, button, place } = usePopover();
  return (
    <>
      <Funnel
        {...button}
        id={id}
        size={33}
        iconSize={20}
        isFiltered={isFiltered}
        aria-label={t('filter-labels.title')}
      >
        <FunnelIcon />
      </Funnel>
      {children(isOpen, place)}
    </>
  );
}

/**
 * `isFiltered` serves the styles alone. Without this filter, Emotion would pass it on to
 * `RoundIconButton` as well.
 */
const Funnel = styled(RoundIconButton, { shouldForwardProp: (name) => name !== 'isFiltered' })<{
  isFiltered: boolean;
}>(({ theme, isFiltered }) => ({
  ...(isFiltered && { background: theme.colors.tavrinCtaColor, color: theme.colors.bgMain }),
}));
