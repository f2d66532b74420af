import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import type { ElementType } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { ChevronDownIcon } from '../icons/ChevronIcons';
import { StyledTextField, type StyledTextFieldProps } from './StyledTextField';

export interface SelectOption<Value = string> {
  label: string;
  value: Value;
  disabled?: boolean;
}

export interface OptionFieldLook extends Omit<StyledTextFieldProps, 'value' | 'onChange' | 'slotProps'> {
  /** Drawn like the toolkit's plain text field, with the placeholder in place of a label. */
  useTextField?: boolean;
  /** Takes the place of the chevron. */
  icon?: ElementType;
  width?: number | string;
}

interface OptionFieldProps<Value> extends OptionFieldLook {
  /** Absent while it loads. */
  list?: SelectOption<Value>[];
  chosen: SelectOption<Value>[];
  choose: (values: Value[]) => void;
  isMulti?: boolean;
  hasFailed: boolean;
  reload: () => void;
}

/** How an `OptionSelect` looks. */
export function OptionField<Value extends string | number>({
  list,
  chosen,
  choose,
  isMulti,
  hasFailed,
  reload,
  useTextField,
  isNewDesign,
  icon = ChevronDownIcon,
  width = useTextField ? '100%' : 210,
  placeholder,
  ...field
}: OptionFieldProps<Value>) {
  const { t } = useTexts();
  const Field = useTextField ? TextField<'standard'> : StyledTextField;
  const prompt = placeholder ?? (useTextField ? '' : t('select-component.placeholder'));
  const values = chosen.map(({ value }) => value);
  return (
    <Field
      {...field}
      {...(!useTextField && { isNewDesign })}
      select
      variant="standard"
      disabled={field.disabled || list?.length === 0}
      value={isMulti ? values : (values[0] ?? '')}
      onChange={(event) => choose([event.target.value].flat() as Value[])}
      style={{ width: field.fullWidth ? '100%' : width, ...field.style }}
      slotProps={{
        select: {
          multiple: isMulti,
          displayEmpty: true,
          onOpen: reload,
          IconComponent: icon,
          sx: { '& .MuiSelect-icon': { top: 0, height: '100%' } },
          SelectDisplayProps: { 'aria-label': field.label ? undefined : prompt },
          MenuProps: { sx: { zIndex: 99998 }, slotProps: { paper: { sx: { maxWidth: 400 } } } },
          renderValue: () =>
            chosen.map(({ label }) => label).join(', ') || (
              <span style={{ opacity: 0.42 }}>
                {prompt}
                {useTextField && field.required && '*'}
              </span>
            ),
        },
      }}
    >
      {list?.map(({ value, label, disabled }) => (
        <MenuItem key={value} value={value} disabled={disabled} sx={{ fontSize: '0.875rem' }}>
          <span style={{ overflow: 'hidden', textOverflow: 'ellipsis' }}>{label}</span>
        </MenuItem>
      )) ?? (
        <MenuItem disabled value="">
          {hasFailed ? t('please-check-your-internet-connection-and-try-again') : t('loading')}
        </MenuItem>
      )}
    </Field>
  );
}
