import { useEffect, useRef } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import { useTexts } from '../../i18n/useTexts';
import { findFileProblem } from './checkFile';
import type { UploadedFile } from './uploadedFiles';
import { uploadFile } from './uploadFile';

export const MAX_ATTACHMENTS = 10;
const MAX_FILE_SIZE_MB = 40;

/** With `rawFiles` the chosen file itself, else what the media host has answered about it. */
type ChosenFile<IsRaw extends boolean> = IsRaw extends true ? File : UploadedFile;

export interface FileChoiceOptions<IsRaw extends boolean> {
  /** The form field, which is stored with each file. */
  name: string;
  value?: ChosenFile<IsRaw>[];
  /** Gets the whole new list. */
  onChange: (files: ChosenFile<IsRaw>[]) => void;
  onError?: (name: string, error: { message: string; type: 'manual' }) => void;
  /** Called with whether files are on their way. */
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

/** Checks chosen files, uploads them and adds them to the list. `onError` hears why others can't be added. */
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

  const upload = async (file: File) => {
    try {
      return await uploadFile(quietApi, file, { uploadSource: name, isPrivateFile: options.isPrivateFile });
    } catch {
      throw t('fileErrors.cannot-upload-file');
    }
  };
  /** Gives the file as the list holds it, or fails with the text that says why it can't be added. */
  const prepare = async (file: File) => {
    const problem = findFileProblem(file, maxFileSizeMb, t);
    if (problem) throw problem;
    return options.rawFiles ? file : upload(file);
  };

  const take = async (chosen: File[]) => {
    const room = Math.max(0, maxAttachmentsAmount - filesAmount - uploadCount.current);
    if (chosen.length > room) options.showSnackbar?.();
    const files = chosen.slice(0, room);
    if (!files.length) return;
    changeUploadCount(files.length);
    const results = await Promise.allSettled(files.map(prepare));
    const ready = results.flatMap((result) => (result.status === 'fulfilled' ? result.value : []));
    if (ready.length) add(ready);
    const problems = results.flatMap((result, index) => {
      if (result.status === 'fulfilled') return [];
      return files.length > 1 ? `${files[index]?.name}: ${result.reason}` : result.reason;
    });
    // Comes after `add`, which takes an error away.
    if (problems.length) fail(problems.join('\n'));
    changeUploadCount(-files.length);
  };

  return { take, isFull: filesAmount >= maxAttachmentsAmount };
}
