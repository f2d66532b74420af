/*
 * Shows a form with filters in a popover at its button, with the groups of filters supplied by the
 * caller. Closing takes two steps: `hide` starts the fade, and only when that has ended does
 * `close` tell the owner. Applying, resetting, the close button and a click outside all go through
 * `hide`, so an owner that unmounts the popover on `close` does not cut the fade short.
 */
import styled from '@emotion/styled';
import Popover from '@mui/material/Popover';
import { type FormEvent, type ReactNode, useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import type { PopoverPlace } from '../../../ui/menus/usePopover';

interface FilterPopoverProps extends PopoverPlace {
  apply: () => void;
  reset: () => void;
  /** There is nothing to reset. */
  isClear: boolean;
  /** One `FilterGroup` or more. */
  children: ReactNode;
}

/** A choice of filters below its button; on a phone it takes the whole width. Nothing changes until it is applied. */
export function FilterPopover({ findButton, close, apply, reset, isClear, children }: FilterPopoverProps) {
  const { t } = useTexts(['feed', 'global']);
  const paper = useIsConsole() ? CONSOLE_PAPER : PHONE_PAPER;
  // The half of the window in which the button begins decides which edges are aligned. In a window
  // 400 px wide, a button at 300 px is not below 200, so the right edges meet and the popover
  // grows to the left. If there is no button, 0 counts as left.
  const isLeft = (findButton()?.getBoundingClientRect().left ?? 0) < window.innerWidth / 2;
  const horizontal = isLeft ? 'left' : 'right';
  // Starts open and never becomes true again, so the owner has to mount a new popover for each
  // opening.
  const [isOpen, setIsOpen] = useState(true);
  const hide = () => setIsOpen(false);

  function submit(event: FormEvent) {
    // Otherwise the browser would send the form itself and load the page anew.
    event.preventDefault();
    apply();
    hide();
  }

  // Resetting takes effect at once, without the submit button, and closes the popover too.
  function clear() {
    reset();
    hide();
  }

  return (
    <Popover
      open={isOpen}
      onClose={hide}
      anchorEl={findButton}
      anchorOrigin={{ vertical: 'bottom', horizontal }}
      transformOrigin={{ vertical: -10, horizontal }}
      marginThreshold={0}
      slotProps={{
        paper: { role: 'dialog', 'aria-label': t('filter-labels.title'), sx: paper, inert: !isOpen },
        // Until the popover has faded, it catches the second half of a double tap.
        transition: { onExited: close },
      }}
    >
      <Form onSubmit={submit}>
        <Title>
          {t('filter-labels.title')}
          <EndButton onClick={hide} />
        </Title>
        {children}
        <Footer>
          <Button type="button" outlined disabled={isClear} label={t('global:reset')} onClick={clear} />
          <Button type="submit" primary label={t('global:show-results')} />
        </Footer>
      </Form>
    </Popover>
  );
}

export function FilterGroup({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Group>
      <Legend>{label}</Legend>
      {children}
    </Group>
  );
}

/**
 * In `sx`, a numeric `borderRadius` is a multiple of the theme's `shape.borderRadius`, not a
 * number of pixels.
 */
const CONSOLE_PAPER = { width: 315, borderRadius: 2 };
/**
 * Material UI limits the paper of a popover to a little less than the window. `maxWidth` lifts
 * that limit, and `marginThreshold={0}` above lets the paper touch the edges.
 */
const PHONE_PAPER = { width: '100%', maxWidth: '100%', borderRadius: 0 };

const Form = styled.form({ padding: '12px 20px 20px' });

const Title = styled.h2(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  margin: 0,
  color: theme.colors.darkTitle,
  fontSize: '1rem',
}));

/**
 * The negative margins let the button reach into the form's padding, so that its own size does not
 * make the title higher.
 */
const EndButton = styled(CloseButton)({ marginBlock: -4, marginInlineEnd: -12 });

const Group = styled.fieldset({ margin: '12px 0 0', padding: 0, border: 0 });

const Legend = styled.legend(({ theme }) => ({
  marginBottom: 4,
  padding: 0,
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
  fontWeight: 500,
}));

const Footer = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  rowGap: 8,
  marginTop: 20,
});
