/*
 * Connects a hidden file input to one field of a react-hook-form form. The field's value goes down
 * to `FileUploadInput`, and its callbacks bring back new files, errors and the loading state.
 * Files and errors may belong to different form fields, so each is written under its own name.
 */
import styled from '@emotion/styled';
import type { ReactNode, Ref } from 'react';
import { type FieldPath, type FieldValues, type UseFormReturn, useController } from 'react-hook-form';
import { useTexts } from '../../i18n/useTexts';
import { useWarningSnackbar } from '../feedback/useWarningSnackbar';
import { FileUploadInput } from './FileUploadInput';
import { type FileChoiceOptions, MAX_ATTACHMENTS } from './useFileChoice';

interface FileUploadFieldProps<Fields extends FieldValues>
  extends Omit<FileChoiceOptions<boolean>, 'name' | 'value' | 'onChange' | 'onError' | 'onFileLoading'> {
  form: Pick<UseFormReturn<Fields>, 'control' | 'setError' | 'clearErrors'>;
  /** The form field that holds the files. */
  uploadSource: FieldPath<Fields>;
  /** The form field whose error says what is wrong with the last choice. Without it, `uploadSource`. */
  problemField?: FieldPath<Fields>;
  /** Which files the chooser offers: `[ACCEPT_IMAGES]`. */
  accepts?: string[];
  setLoading?: (isLoading: boolean) => void;
  disabled?: boolean;
  isHidden?: boolean;
  /**
   * Takes the place of the form's own ref, through which react-hook-form would focus the input on
   * an error.
   */
  inputRef?: Ref<HTMLInputElement>;
  /** What people see and tap. */
  children: ReactNode;
}

/** Adds files to a form: a tap on its children opens the file chooser. */
export function FileUploadField<Fields extends FieldValues>({
  form,
  uploadSource,
  problemField = uploadSource,
  accepts,
  setLoading,
  isHidden,
  inputRef,
  children,
  ...options
}: FileUploadFieldProps<Fields>) {
  const { t } = useTexts('feed');
  const { field } = useController({ name: uploadSource, control: form.control });
  const showWarning = useWarningSnackbar();
  // A caller's `filesAmount` replaces the count of this field's files; an empty field counts as 0.
  const { filesAmount = field.value?.length ?? 0, maxAttachmentsAmount = MAX_ATTACHMENTS } = options;
  const sayFull = options.showSnackbar ?? (() => showWarning(t('fileErrors.max-post-attachments')));
  // A disabled input opens no chooser and reports no change, so the label has to speak: with a
  // limit of 3, a tap warns at 3 files, not at 2.
  return (
    <Label hidden={isHidden} onClick={() => filesAmount >= maxAttachmentsAmount && sayFull()}>
      {children}
      <FileUploadInput<boolean>
        {...options}
        showSnackbar={sayFull}
        ref={inputRef ?? field.ref}
        name={uploadSource}
        value={field.value}
        onChange={(files) => {
          form.clearErrors(problemField);
          field.onChange(files);
        }}
        onError={(_name, error) => form.setError(problemField, error)}
        onFileLoading={setLoading}
        accept={accepts?.join(', ')}
      />
    </Label>
  );
}

/**
 * The input can't be seen, so the label shows its focus and disabled state. `[hidden]` needs a
 * rule because `inline-block` would override the browser's.
 */
const Label = styled.label(({ theme }) => ({
  position: 'relative',
  display: 'inline-block',
  cursor: 'pointer',
  '&[hidden]': { display: 'none' },
  '&:has(:disabled)': { opacity: 0.5, cursor: 'not-allowed' },
  '&:has(:focus-visible)': { outline: `2px solid ${theme.colors.primary}`, outlineOffset: 2 },
}));
