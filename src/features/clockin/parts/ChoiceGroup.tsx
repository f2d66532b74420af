import styled from '@emotion/styled';
import { useId } from 'react';

interface ChoiceGroupProps<Value extends string> {
  /** The question, for screen readers: everybody else sees it above the choices. */
  label: string;
  options: { value: Value; label: string }[];
  /** One value, or a list when several can be chosen. */
  value?: Value | Value[];
  onChange: (value: Value) => void;
  isRow?: boolean;
}

/** Answers to choose from, each large enough for a thumb in a glove. */
export function ChoiceGroup<Value extends string>(props: ChoiceGroupProps<Value>) {
  const { label, options, value, onChange, isRow } = props;
  const name = useId();
  const isMultiple = Array.isArray(value);
  const chosen = [value].flat();
  return (
    <Group role={isMultiple ? 'group' : 'radiogroup'} aria-label={label} data-row={isRow}>
      {options.map((option) => (
        <label key={option.value}>
          <input
            type={isMultiple ? 'checkbox' : 'radio'}
            name={name}
            checked={chosen.includes(option.value)}
            onChange={() => onChange(option.value)}
          />
          <bdi>{option.label}</bdi>
        </label>
      ))}
    </Group>
  );
}

const Group = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  '&[data-row=true]': { flexFlow: 'row wrap', columnGap: 32 },
  '& label': {
    display: 'flex',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    fontSize: '1.05rem',
    cursor: 'pointer',
  },
  '& input': {
    flexShrink: 0,
    width: 22,
    height: 22,
    margin: 0,
    accentColor: theme.colors.tavrinCtaColor,
  },
}));
