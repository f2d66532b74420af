import styled from '@emotion/styled';
import type { ChangeEvent, Ref } from 'react';
import { type FileChoiceOptions, useFileChoice } from './useFileChoice';

interface FileUploadInputProps<IsRaw extends boolean> extends FileChoiceOptions<IsRaw> {
  id?: string;
  /** Which files the chooser offers: `ACCEPT_IMAGES`, ".pdf". */
  accept?: string;
  multiple?: boolean;
  disabled?: boolean;
  ref?: Ref<HTMLInputElement>;
}

/**
 * A file input that can't be seen. Put it into a label: a tap on the label, or Enter, opens the file chooser.
 * `onFileLoading` tells when to cover the form, for files are on their way.
 */
export function FileUploadInput<IsRaw extends boolean = false>({
  id,
  accept,
  multiple = true,
  disabled,
  ref,
  ...options
}: FileUploadInputProps<IsRaw>) {
  const choice = useFileChoice(options);
  const takeFiles = ({ target }: ChangeEvent<HTMLInputElement>) => {
    choice.take([...(target.files ?? [])]);
    // Else the same file could not be chosen again.
    target.value = '';
  };
  return (
    <Unseen
      type="file"
      ref={ref}
      id={id}
      name={options.name}
      accept={accept}
      multiple={multiple}
      disabled={disabled || choice.isFull}
      onChange={takeFiles}
    />
  );
}

const Unseen = styled.input({
  position: 'absolute',
  width: 1,
  height: 1,
  opacity: 0,
  pointerEvents: 'none',
});
