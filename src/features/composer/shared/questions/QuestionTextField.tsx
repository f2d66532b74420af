/*
 * Shows a controlled text input with its error below: the parent keeps the value and decides when
 * it counts as missing.
 */
import styled from '@emotion/styled';
import type { Ref } from 'react';
import { useTexts } from '../../../../i18n/useTexts';
import { FormErrorText } from '../../../../ui/feedback/FormErrorText';
import { StyledTextField } from '../../../../ui/forms/StyledTextField';

interface QuestionTextFieldProps {
  /** Names the field, too. */
  placeholder: string;
  value: string;
  /**
   * Gets the bare text, not the event.
   */
  onChange: (text: string) => void;
  /** It is empty, and must not be. */
  isMissing: boolean;
  autoFocus?: boolean;
  ref?: Ref<HTMLInputElement>;
}

/** A line of text in a survey. */
export function QuestionTextField({
  placeholder,
  onChange,
  isMissing,
  ref,
  ...input
}: QuestionTextFieldProps) {
  const { t } = useTexts('feed');
  // The rest props, such as the value, are spread first, so the props named after them win.
  return (
    <Field>
      <StyledTextField
        {...input}
        inputRef={ref}
        fullWidth
        placeholder={placeholder}
        error={isMissing}
        onChange={(event) => onChange(event.target.value)}
        slotProps={{ htmlInput: { 'aria-label': placeholder } }}
      />
      {isMissing && <FormErrorText error={{ message: t('required') }} />}
    </Field>
  );
}

/**
 * Without `minWidth: 0`, a flex item wouldn't shrink below the width of its content.
 */
const Field = styled.div({ flex: '1 1 180px', minWidth: 0 });
