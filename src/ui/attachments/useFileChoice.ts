import { useEffect, useRef } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import { useTexts } from '../../i18n/useTexts';
import { findFileProblem } from './checkFile';
import type { UploadedFile } from './uploadedFiles';
import { uploadFile } from './uploadFile';

export const MAX_ATTACHMENTS = 10;
const MAX_FILE_SIZE_MB = 40;

/** With `rawFiles` the chosen files themselves, else what has become of them at the media host. */
type ChosenFile<IsRaw extends boolean> = IsRaw extends true ? File : UploadedFile;

export interface FileChoiceOptions<IsRaw extends boolean> {
  /** The form field; stored with each file. */
  name: string;
  value?: ChosenFile<IsRaw>[];
  /** Gets the whole new list. */
  onChange: (files: ChosenFile<IsRaw>[]) => void;
  onError?: (name: string, error: { message: string; type: 'manual' }) => void;
  /** Whether files are on their way. */
  onFileLoading?: (isLoading: boolean) => void;
  /** Called when more files are chosen than there is room for. The first ones are kept. */
  showSnackbar?: () => void;
  /** Keeps the files as they are, without uploading them. */
  rawFiles?: IsRaw;
  isPrivateFile?: boolean;
  /** How many files the form holds already, when other fields count too. */
  filesAmount?: number;
  maxAttachmentsAmount?: number;
  maxFileSizeMb?: number;
}

/** Checks chosen files, uploads them and adds them to the list: all of one choice, or none. */
export function useFileChoice<IsRaw extends boolean>(options: FileChoiceOptions<IsRaw>) {
  const { name, value, filesAmount = value?.length ?? 0 } = options;
  const { maxAttachmentsAmount = MAX_ATTACHMENTS, maxFileSizeMb = MAX_FILE_SIZE_MB } = options;
  const { quietApi } = useAppContext();
  const { t } = useTexts('feed');
  const uploadCount = useRef(0);

  // A choice may be added long after it was made, when the list has changed: by a second choice, or a removal.
  const latest = useRef(options);
  const list = useRef(value);
  useEffect(() => {
    latest.current = options;
  });
  useEffect(() => {
    list.current = value;
  }, [value]);

  const add = (files: (File | UploadedFile)[]) => {
    list.current = [...(list.current ?? []), ...files] as ChosenFile<IsRaw>[];
    latest.current.onChange(list.current);
  };
  const fail = (message: string) => latest.current.onError?.(name, { message, type: 'manual' });
  const changeUploadCount = (change: number) => {
    uploadCount.current += change;
    latest.current.onFileLoading?.(uploadCount.current > 0);
  };

  const upload = async (files: File[]) => {
    const target = { uploadSource: name, isPrivateFile: options.isPrivateFile };
    changeUploadCount(files.length);
    try {
      add(await Promise.all(files.map((file) => uploadFile(quietApi, file, target))));
    } catch {
      fail(t('fileErrors.cannot-upload-file'));
    } finally {
      changeUploadCount(-files.length);
    }
  };

  const take = (chosen: File[]) => {
    const room = Math.max(0, maxAttachmentsAmount - filesAmount - uploadCount.current);
    if (chosen.length > room) options.showSnackbar?.();
    const files = chosen.slice(0, room);
    if (!files.length) return;
    const problem = files.map((file) => findFileProblem(file, maxFileSizeMb, t)).find(Boolean);
    if (problem) fail(problem);
    else if (options.rawFiles) add(files);
    else upload(files);
  };

  return { take, isFull: filesAmount >= maxAttachmentsAmount };
}
