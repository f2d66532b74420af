import styled from '@emotion/styled';
import type { ChangeEvent, Ref } from 'react';
import { i18n } from '../../i18n/i18n';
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
 * A file input that can't be seen. Put it into a label: a tap on the label, or Enter, opens the file
 * chooser. While files are on their way, a line at the label's lower edge shows how far they are.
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
    <>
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
      {choice.progress !== undefined && (
        <Progress value={choice.progress} aria-label={i18n.t('global:loading')} />
      )}
    </>
  );
}

const Unseen = styled.input({
  position: 'absolute',
  width: 1,
  height: 1,
  opacity: 0,
  pointerEvents: 'none',
});

const Progress = styled.progress(({ theme }) => ({
  position: 'absolute',
  bottom: 0,
  insetInlineStart: 0,
  width: '100%',
  height: 6,
  accentColor: theme.colors.primary,
}));
