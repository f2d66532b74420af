import styled from '@emotion/styled';
import { type ReactNode, useRef, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { FunnelIcon } from '../../../ui/icons/FunnelIcon';

/** How a popover finds its button, and closes. */
export interface PopoverPlace {
  findButton: () => Element | null;
  close: () => void;
}

interface FilterButtonProps {
  id?: string;
  isFiltered: boolean;
  /** Draws the `FilterPopover`. */
  children: (place: PopoverPlace) => ReactNode;
}

/** Opens the filters of a list. It stands out while any filter is on. */
export function FilterButton({ id, isFiltered, children }: FilterButtonProps) {
  const { t } = useTexts('feed');
  const [isOpen, setIsOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  return (
    <>
      <Funnel
        ref={button}
        id={id}
        type="button"
        size={33}
        iconSize={20}
        isFiltered={isFiltered}
        aria-label={t('filter-labels.title')}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => setIsOpen(true)}
      >
        <FunnelIcon />
      </Funnel>
      {isOpen && children({ findButton: () => button.current, close: () => setIsOpen(false) })}
    </>
  );
}

const Funnel = styled(RoundIconButton, { shouldForwardProp: (name) => name !== 'isFiltered' })<{
  isFiltered: boolean;
}>(({ theme, isFiltered }) => ({
  ...(isFiltered && { background: theme.colors.tavrinCtaColor, color: theme.colors.bgMain }),
}));
