/*
 * Draws a group of options as checkboxes or radio buttons and reports each change as the whole new
 * value of the group. That value is a boolean for checkboxes where isSingle holds, a list for
 * other checkboxes, and a text for radio buttons.
 */
import styled from '@emotion/styled';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { RadioOption } from '../../../ui/forms/RadioOption';
import type { ChoiceDefinition } from '../api/formRecords';
import { isSingle } from './formValues';

interface FormChoicesProps {
  definition: ChoiceDefinition;
  /** Checkboxes instead of radio buttons. */
  isMulti: boolean;
  value: unknown;
  onChange: (value: unknown) => void;
}

/** All options side by side. */
export function FormChoices({ definition, isMulti, value, onChange }: FormChoicesProps) {
  const { name, label, options = [] } = definition;
  // Lets a lone value and a list be handled alike: 'a' and ['a'] both give ['a'].
  const chosen = [value].flat();
  const toggle = (option: unknown, isTicked: boolean) => {
    // The form then holds only true or false and not the option's value, which is why the checkbox
    // below looks for true among the chosen. Otherwise a new list is built: with ['a', 'b'],
    // unticking 'a' reports ['b'] and ticking 'c' reports ['a', 'b', 'c'].
    if (isSingle(definition)) onChange(isTicked);
    else onChange(isTicked ? [...chosen, option] : chosen.filter((one) => one !== option));
  };
  return (
    <Group>
      <legend>{label}</legend>
      {options.map((option) =>
        isMulti ? (
          <LabeledCheckbox
            key={option.value}
            label={option.label}
            checked={chosen.includes(isSingle(definition) ? true : option.value)}
            onChange={(isTicked) => toggle(option.value, isTicked)}
          />
        ) : (
          <RadioOption
            key={option.value}
            name={name}
            label={option.label}
            checked={String(value) === String(option.value)}
            onChange={() => onChange(String(option.value))}
          />
        ),
      )}
    </Group>
  );
}

const Group = styled.fieldset(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0 16px',
  margin: 0,
  padding: 0,
  border: 0,
  '& legend': { padding: 0, ...theme.tvInputLabel },
}));
