import type { useTexts } from '../../i18n/useTexts';

/** The media host's kinds of files: each has an address of its own for uploads. */
export type UploadKind = 'video' | 'image' | 'raw' | 'auto';

export const ACCEPT_IMAGES = 'image/*';
export const ACCEPT_VIDEOS = 'video/*';

const FORBIDDEN_MIME_TYPES = ['application/x-apple-diskimage', 'application/x-msdownload', 'text/x-sh'];
const BYTES_PER_MEGABYTE = 1_000_000;

/** The media host's kind for a file. Undefined when the device doesn't know its type. */
export function uploadKindOf({ type }: Pick<File, 'type'>): UploadKind | undefined {
  if (!type) return undefined;
  if (type.endsWith('/pdf')) return 'raw';
  const [group] = type.split('/');
  return group === 'video' || group === 'image' ? group : 'auto';
}

/** Why a file can't be attached, in the reader's language. Files of the kind "auto" may have any size. */
export function findFileProblem(
  file: File,
  maxSizeMb: number,
  t: ReturnType<typeof useTexts>['t'],
): string | undefined {
  const kind = uploadKindOf(file);
  if (!kind) return t('feed:fileErrors.invalid-file-type');
  if (FORBIDDEN_MIME_TYPES.includes(file.type)) return t('feed:fileErrors.forbidden-file-type');
  if (kind === 'auto' || file.size <= maxSizeMb * BYTES_PER_MEGABYTE) return undefined;
  const limits = {
    video: t('feed:fileErrors.max-video-size'),
    image: t('feed:fileErrors.max-image-size'),
    raw: t('feed:fileErrors.max-raw-size'),
  };
  return t('feed:fileErrors.file-too-big-with-limit', {
    problem: t('feed:fileErrors.file-too-big'),
    limit: limits[kind],
    size: maxSizeMb,
    unit: t('feed:fileErrors.mb'),
  });
}
