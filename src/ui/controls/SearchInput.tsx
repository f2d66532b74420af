import styled from '@emotion/styled';
import { type ChangeEvent, type ComponentProps, type KeyboardEvent, useRef } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { PromptCell } from '../forms/PromptCell';
import { CloseIcon } from '../icons/CloseIcon';
import { SearchIcon } from '../icons/SearchIcon';
import { isPickingCharacters } from '../text/isPickingCharacters';
import { touchArea } from '../theme/touchArea';

interface SearchInputProps {
  id?: string;
  value: string;
  onChange: (event: ChangeEvent<HTMLInputElement>) => void;
  /** The clear button shows while there is something to clear. */
  onClear?: () => void;
  /** Enter, or the search key of the phone's keyboard. */
  onSend?: () => void;
  placeholder?: string;
  inputProps?: ComponentProps<'input'>;
  autoFocus?: boolean;
  disabled?: boolean;
  noIcon?: boolean;
}

export function SearchInput({ onClear, onSend, noIcon, inputProps, ...props }: SearchInputProps) {
  const { t } = useTexts('global');
  const input = useRef<HTMLInputElement>(null);

  function clear() {
    onClear?.();
    input.current?.focus();
  }

  function sendOnEnter(event: KeyboardEvent) {
    if (event.key !== 'Enter' || isPickingCharacters(event) || !onSend) return;
    onSend();
    // A phone's keyboard would cover what is found.
    input.current?.blur();
  }

  return (
    <Box>
      {!noIcon && (
        <IconSlot>
          <SearchIcon color="currentColor" />
        </IconSlot>
      )}
      <PromptCell prompt={props.placeholder} padding="7px 6px">
        <Field
          ref={input}
          enterKeyHint="search"
          aria-label={props.placeholder || t('search')}
          onKeyDown={sendOnEnter}
          {...props}
          {...inputProps}
        />
      </PromptCell>
      {onClear && props.value && (
        <ClearButton aria-label={t('clear')} onClick={clear}>
          <CloseIcon color="currentColor" />
        </ClearButton>
      )}
    </Box>
  );
}

const Box = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  minHeight: 35,
  paddingInline: 4,
  border: `1px solid ${theme.colors.buttonSupport}`,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.inputBg,
  color: theme.colors.buttonSupport,
  // Phones zoom into a field with smaller text.
  fontSize: 'max(16px, 1rem)',
  lineHeight: 1.25,
  '&:focus-within': { borderColor: theme.colors.tavrinCtaColor, color: theme.colors.tavrinCtaColor },
}));

const iconSlot = { display: 'flex', flexShrink: 0, padding: 7 } as const;

const IconSlot = styled.span(iconSlot);

const ClearButton = styled(PlainButton)(touchArea, iconSlot);

const Field = styled.input(({ theme }) => ({
  alignSelf: 'center',
  // In percent, so that it asks for no room of its own in large letters.
  width: '100%',
  minWidth: 0,
  // The field reaches beyond the box, so that a thumb hits it.
  padding: '12px 6px',
  marginBlock: -5,
  border: 0,
  background: 'none',
  color: theme.colors.inputTextColor,
  font: 'inherit',
  // The box shows the focus.
  '&, &:focus-visible': { outline: 'none' },
}));
