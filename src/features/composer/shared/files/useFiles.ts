import { useFormContext, useWatch } from 'react-hook-form';
import type { ComposerFields } from '../composerFields';
import type { SortedFiles } from './sortAttachments';

/** The files of the composer at this moment, by their fields. */
export function useFiles(): SortedFiles & { count: number } {
  const { control } = useFormContext<ComposerFields>();
  const [images, videos, attachedFiles] = useWatch({ control, name: ['images', 'videos', 'attachedFiles'] });
  return { images, videos, attachedFiles, count: images.length + videos.length + attachedFiles.length };
}
