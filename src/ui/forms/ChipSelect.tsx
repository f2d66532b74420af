import styled from '@emotion/styled';
import Autocomplete from '@mui/material/Autocomplete';
import Chip from '@mui/material/Chip';
import Paper, { type PaperProps } from '@mui/material/Paper';
import { type ReactNode, useId, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { FormErrorText } from '../feedback/FormErrorText';
import { FoundCount } from '../feedback/FoundCount';
import { CheckMarkIcon } from '../icons/CheckMarkIcon';
import { ChevronDownIcon } from '../icons/ChevronIcons';
import { CloseIcon } from '../icons/CloseIcon';
import { HiddenText } from '../labels/HiddenText';
import { matchesSearch } from '../text/matchesSearch';
import { touchArea } from '../theme/touchArea';
import { StyledTextField } from './StyledTextField';

interface ChipSelectProps<Option> {
  id?: string;
  options: Option[];
  /** Pass the same list until it changes: with a new one, what is being typed goes. */
  value: Option[];
  onChange: (value: Option[]) => void;
  labelOf: (option: Option) => string;
  /** Without it, options with the same label are the same option. */
  isSame?: (one: Option, other: Option) => boolean;
  /** Stands behind the label of those that would look alike. */
  hintOf?: (option: Option) => string;
  label?: string;
  placeholder?: string;
  /** Hears what is typed, for options that come from a server. */
  onSearch?: (text: string) => void;
  /** False: the options already answer the search. */
  isFiltered?: boolean;
  /** Shown in place of the options while there are none. */
  emptyText?: string;
  /** Stands below the options: a button that loads more. */
  footer?: ReactNode;
  error?: string;
  disabled?: boolean;
}

/** The latest of the chosen options have chips. The others are counted, and can be taken away in the list. */
const MOST_CHIPS = 20;

/** Several options, found by typing, each a chip that can be taken away. */
export function ChipSelect<Option>({
  options,
  value,
  onChange,
  labelOf,
  isSame = (one, other) => labelOf(one) === labelOf(other),
  hintOf,
  label,
  placeholder,
  onSearch,
  isFiltered = true,
  emptyText,
  footer,
  error,
  ...control
}: ChipSelectProps<Option>) {
  const { t } = useTexts('global');
  const errorId = useId();
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const nothingText = emptyText ?? t('no-search-results');
  const found = isFiltered ? options.filter((option) => matchesSearch(labelOf(option), text)) : options;
  const isAmbiguous = (option: Option) =>
    found.some((other) => other !== option && labelOf(other) === labelOf(option));
  return (
    <div>
      <Autocomplete
        {...control}
        multiple
        autoHighlight
        open={isOpen}
        onOpen={() => setIsOpen(true)}
        onClose={({ type }, reason) => {
          // A tap into the open field wants to write there, or is the second one of a thumb in a glove.
          if (reason !== 'toggleInput' || type !== 'mousedown') setIsOpen(false);
        }}
        options={options}
        value={value}
        getOptionLabel={labelOf}
        isOptionEqualToValue={isSame}
        filterOptions={() => found}
        clearText={t('clear')}
        closeText={t('close')}
        openText={t('search')}
        popupIcon={<ChevronDownIcon />}
        noOptionsText={nothingText}
        onChange={(_event, chosen) => onChange(chosen)}
        onInputChange={(_event, typed) => {
          setText(typed);
          onSearch?.(typed);
        }}
        slots={{ paper: OptionsPaper }}
        sx={BUTTONS}
        slotProps={{ paper: { footer } as PaperProps, listbox: { sx: LIST } }}
        renderValue={(chosen, getItemProps) => [
          chosen.length > MOST_CHIPS && <span key="more">+{chosen.length - MOST_CHIPS}</span>,
          ...chosen
            .map((option, index) => ({ option, index }))
            .slice(-MOST_CHIPS)
            .map(({ option, index }) => {
              const { key, ...item } = getItemProps({ index });
              return (
                <Chip
                  {...item}
                  key={key}
                  aria-disabled={control.disabled}
                  label={labelOf(option)}
                  deleteIcon={<RemoveIcon />}
                />
              );
            }),
        ]}
        renderOption={({ key: _label, ...row }, option, { selected }) => (
          // Two people may have the same name.
          <li key={row.id} {...row}>
            {labelOf(option)}
            {hintOf?.(option) && isAmbiguous(option) && <Hint> {hintOf(option)}</Hint>}
            {selected && <CheckMarkIcon style={{ marginInlineStart: 'auto' }} />}
          </li>
        )}
        renderInput={({ slotProps, ...field }) => (
          <Field
            {...field}
            label={label}
            placeholder={value.length === 0 ? placeholder : undefined}
            error={Boolean(error)}
            slotProps={{
              ...slotProps,
              htmlInput: {
                ...slotProps.htmlInput,
                'aria-label': label ? undefined : placeholder,
                'aria-describedby': error && errorId,
              },
            }}
          />
        )}
      />
      <FoundCount count={text ? found.length : undefined}>
        <HiddenText>{nothingText}</HiddenText>
      </FoundCount>
      <div id={errorId}>
        <FormErrorText error={{ message: error }} />
      </div>
    </div>
  );
}

function OptionsPaper({ footer, children, ...paper }: PaperProps & { footer?: ReactNode }) {
  return (
    // A press here must leave the focus in the field: without it, the options close.
    <Paper {...paper} onMouseDown={(event) => event.preventDefault()}>
      {children}
      {footer}
    </Paper>
  );
}

function RemoveIcon(props: { className?: string }) {
  return (
    <Remove {...props}>
      <CloseIcon size={16} color="currentColor" />
    </Remove>
  );
}

const Hint = styled.span(({ theme }) => ({ marginInlineStart: 8, color: theme.colors.comment }));

const Remove = styled.span({ ...touchArea, display: 'inline-flex' });

const BUTTONS = { '& :is(.MuiAutocomplete-clearIndicator, .MuiAutocomplete-popupIndicator)': touchArea };

const LIST = { '& .MuiAutocomplete-option': { minHeight: 44, fontSize: '0.875rem' } };

const Field = styled(StyledTextField)({
  '& .MuiInput-root': { minHeight: 44, paddingBlock: 4, gap: 4 },
  '& .MuiInput-root .MuiInput-input': { minWidth: 60 },
  // The field itself grows pale already.
  '& .MuiChip-root.Mui-disabled': { opacity: 1 },
});
