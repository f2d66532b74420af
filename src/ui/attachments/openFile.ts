import { isWebAddress } from '../../core/platform/isWebAddress';
import { attachmentPreviewPage, type PreviewKind } from './attachmentPreviewPage';

interface OpenableFile {
  address: string;
  /** With its extension. */
  fileName: string;
  mimeType: string;
}

/**
 * Shows a file in a new window of the console where a browser can show it, else saves it. With `inPreviewPage` the
 * window holds a page of ours around the file.
 */
export function openFile(file: OpenableFile, inPreviewPage = false) {
  const kind = findPreviewKind(file);
  if (!kind) return saveFile(file);
  if (!isWebAddress(file.address)) return;
  if (!inPreviewPage) {
    window.open(file.address, '_blank', 'noopener');
    return;
  }
  const page = window.open('', '_blank');
  if (!page) return;
  page.opener = null;
  page.document.write(attachmentPreviewPage(file.address, kind));
  page.document.close();
}

/** Saves a file under its own name. Where its host doesn't hand it to us, the browser opens or saves it. */
export async function saveFile({ address, fileName }: OpenableFile) {
  if (!isWebAddress(address)) return;
  try {
    const response = await fetch(address, { credentials: 'omit' });
    if (!response.ok) throw new Error(response.statusText);
    saveBlob(await response.blob(), fileName);
  } catch {
    followLink(address, fileName);
  }
}

export function saveBlob(content: Blob, fileName: string) {
  const localAddress = URL.createObjectURL(content);
  followLink(localAddress, fileName);
  URL.revokeObjectURL(localAddress);
}

function findPreviewKind({ mimeType, fileName }: OpenableFile): PreviewKind | undefined {
  if (mimeType.includes('image')) return 'image';
  if (mimeType.includes('video')) return 'video';
  return /\.pdf$/i.test(fileName) ? 'document' : undefined;
}

function followLink(address: string, fileName: string) {
  const link = document.createElement('a');
  Object.assign(link, { href: address, download: fileName, target: '_blank', rel: 'noopener' });
  link.click();
}
