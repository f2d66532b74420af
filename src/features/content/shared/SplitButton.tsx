/*
 * Shows a main button and, if there is something to choose, a narrow one that opens a menu of
 * further actions. Props that don't concern the options go to the main button, and those for its
 * look to the narrow one too. `Frame` joins both into one shape, and also gives the menu its place
 * and width.
 */
import styled from '@emotion/styled';
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { ChevronDownIcon } from '../../../ui/icons/ChevronIcons';

export interface SplitButtonOption {
  /**
   * Serves as the React key and as the DOM id of the menu item, so it must be unique on the page.
   */
  id: string;
  label: string;
  endAdornment?: ReactNode;
  onClick: () => void;
}

interface SplitButtonProps extends ComponentProps<typeof ClassicButton> {
  /** What else the button can do. A single option shows only with `needShowOptions`. */
  options: SplitButtonOption[];
  optionsButtonId?: string;
  disabledOptions?: boolean;
  needShowOptions?: boolean;
}

/** A button with a menu beside it. It submits, unless it gets another `type`. */
export function SplitButton({
  options,
  optionsButtonId,
  disabledOptions,
  needShowOptions,
  ...button
}: SplitButtonProps) {
  const { t } = useTexts('global');
  const [isOpen, setIsOpen] = useState(false);
  // Is still empty in the first render. Opening the menu renders again, and by then the width can
  // be read.
  const frame = useRef<HTMLDivElement>(null);
  const { primary, action, confirm, danger, link } = button;
  // Only the look is shared: `onClick`, `type` or `label` on the second button would make it act
  // like the first.
  const look = { primary, action, confirm, danger, link };
  const hasMenu = options.length > 1 || needShowOptions;

  function choose(option: SplitButtonOption) {
    // Closes the menu first, so that it doesn't stay open over whatever the action shows.
    setIsOpen(false);
    option.onClick();
  }

  return (
    <Frame ref={frame} data-split={hasMenu}>
      <ClassicButton type="submit" {...button} />
      {hasMenu && (
        <ClassicButton
          {...look}
          id={optionsButtonId}
          disabled={disabledOptions}
          aria-label={t('more-options')}
          aria-haspopup="menu"
          aria-expanded={isOpen}
          onClick={() => setIsOpen(true)}
          label={<ChevronDownIcon color="currentColor" />}
        />
      )}
      <Menu
        open={isOpen}
        onClose={() => setIsOpen(false)}
        anchorEl={() => frame.current}
        slotProps={{ paper: { style: { width: frame.current?.offsetWidth } } }}
      >
        {options.map((option) => (
          <Option key={option.id} id={option.id} onClick={() => choose(option)}>
            {option.label} {option.endAdornment}
          </Option>
        ))}
      </Menu>
    </Frame>
  );
}

/**
 * The corners where the buttons meet lose their rounding only when there are two. The margin of -1
 * lays their borders over each other, so the seam isn't twice as thick.
 */
const Frame = styled.div({
  display: 'inline-flex',
  '&[data-split=true] > button': {
    '&:first-of-type': { borderStartEndRadius: 0, borderEndEndRadius: 0 },
    '&:last-of-type': {
      marginInlineStart: -1,
      padding: '0 8px',
      borderStartStartRadius: 0,
      borderEndStartRadius: 0,
    },
    '&[aria-expanded=true] svg': { transform: 'scaleY(-1)' },
  },
});

/**
 * The doubled `&&` makes the rule more specific than a single class. The negative offset draws the
 * outline inside the item.
 */
const Option = styled(MenuItem)(({ theme }) => ({
  fontSize: '0.875rem',
  whiteSpace: 'normal',
  '&&:focus-visible': { outlineOffset: -2 },
  '& + &': { borderTop: `1px solid ${theme.colors.itemBorder}` },
}));
