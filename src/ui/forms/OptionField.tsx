import MenuItem from '@mui/material/MenuItem';
import TextField from '@mui/material/TextField';
import { type ElementType, Fragment, type ReactNode, useImperativeHandle, useRef } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { CheckMarkIcon } from '../icons/CheckMarkIcon';
import { ChevronDownIcon } from '../icons/ChevronIcons';
import { noteTap } from '../navigation/guardTaps';
import { tokens } from '../theme/tokens';
import { SearchableList } from './SearchableList';
import { StyledTextField, type StyledTextFieldProps } from './StyledTextField';

export interface SelectOption<Value = string> {
  label: string;
  /** Stands before the label. */
  icon?: ReactNode;
  value: Value;
  disabled?: boolean;
}

export interface OptionFieldLook extends Omit<StyledTextFieldProps, 'value' | 'onChange' | 'slotProps'> {
  /** Drawn like the toolkit's plain text field, with the placeholder in place of a label. */
  useTextField?: boolean;
  /** Takes the place of the chevron. */
  icon?: ElementType;
  width?: number | string;
  height?: number | string;
  /** Where the menu opens: by default where there is room. */
  menuPlacement?: 'auto' | 'top';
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
  height,
  menuPlacement,
  placeholder,
  inputRef,
  ...field
}: OptionFieldProps<Value>) {
  const { t } = useTexts();
  const select = useRef<HTMLElement>(null);
  // A form focuses its first fault a moment later: the page may have gone by then.
  useImperativeHandle(inputRef, () => ({ focus: () => select.current?.focus() }), []);
  const Field = useTextField ? TextField<'standard'> : StyledTextField;
  const prompt = placeholder ?? (useTextField ? '' : t('select-component.placeholder'));
  const values = chosen.map(({ value }) => value);
  return (
    <Field
      {...field}
      {...(!useTextField && { isNewDesign })}
      inputRef={select}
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
          onOpen({ nativeEvent }) {
            // The list covers the field too soon for `guardTaps` to notice the tap. A second one would close the list.
            if (nativeEvent instanceof MouseEvent) noteTap(nativeEvent);
            reload();
          },
          IconComponent: icon,
          sx: { height, '& .MuiSelect-icon': { top: 0, height: '100%' } },
          SelectDisplayProps: { 'aria-label': field.label ? undefined : prompt },
          MenuProps: {
            ...(menuPlacement === 'top' && ABOVE),
            sx: { zIndex: 99998 },
            slots: { list: SearchableList },
            slotProps: { paper: { sx: { maxWidth: 'min(400px, calc(100% - 32px))' } } },
          },
          renderValue: () =>
            chosen.length > 0 ? (
              // An English name on a Hebrew page is cut at its end too, not at its start.
              <span dir="auto" style={CHOSEN}>
                <ChosenOptions options={chosen} />
              </span>
            ) : (
              <span style={{ color: tokens.colors.historyRecordDescription }}>
                {prompt}
                {useTextField && field.required && '*'}
              </span>
            ),
        },
      }}
    >
      {list?.map(({ value, label, icon, disabled }) => (
        <MenuItem key={value} value={value} disabled={disabled} title={label} sx={ROW}>
          {isMulti && <CheckMarkIcon style={{ opacity: values.includes(value) ? 1 : 0 }} />}
          {icon}
          {label}
        </MenuItem>
      )) ?? (
        <MenuItem disabled value="" sx={ROW}>
          {hasFailed ? t('please-check-your-internet-connection-and-try-again') : t('loading')}
        </MenuItem>
      )}
    </Field>
  );
}

function ChosenOptions<Value>({ options }: { options: SelectOption<Value>[] }) {
  return options.map(({ icon, label }, index) => (
    <Fragment key={label}>
      {index > 0 && ', '}
      {icon} {label}
    </Fragment>
  ));
}

const CHOSEN = {
  display: 'inline-block',
  maxWidth: '100%',
  overflow: 'hidden',
  textOverflow: 'ellipsis',
  verticalAlign: 'bottom',
} as const;

const ROW = {
  gap: 1,
  minHeight: 44,
  fontSize: '0.875rem',
  whiteSpace: 'normal',
  overflowWrap: 'anywhere',
};

const ABOVE = {
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
  transformOrigin: { vertical: 'bottom', horizontal: 'center' },
} as const;
