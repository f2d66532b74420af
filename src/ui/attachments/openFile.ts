import { isWebAddress } from '../../core/platform/isWebAddress';
import { attachmentPreviewPage } from './attachmentPreviewPage';

/** An outside service that shows documents. Without one the browser shows them itself. */
const DOCUMENT_VIEWER_URL: string | undefined = import.meta.env.VITE_DOCUMENT_VIEWER_URL;

interface OpenableFile {
  address: string;
  /** With its extension. */
  fileName: string;
  mimeType: string;
}

/**
 * Shows a file in a new window of the console where a browser can show it, else saves it. With `inPreviewPage` the
 * window holds a page of ours around a picture or a video, or the viewer of documents. The viewer stands in no page of
 * ours: that would have the policy of the page that opens it, and stay black.
 */
export function openFile(file: OpenableFile, inPreviewPage = false) {
  const kind = findPreviewKind(file);
  if (!kind) return saveFile(file);
  if (!isWebAddress(file.address)) return;
  if (!inPreviewPage || kind === 'document') {
    const address = inPreviewPage ? findDocumentViewer(file.address) : file.address;
    window.open(address, '_blank', 'noopener');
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

function findDocumentViewer(address: string) {
  if (!DOCUMENT_VIEWER_URL) return address;
  const query = `embedded=true&url=${encodeURIComponent(address)}`;
  return `${DOCUMENT_VIEWER_URL}viewerng/viewer?${query}#toolbar=0&scrollbar=0`;
}

function findPreviewKind({ mimeType, fileName }: OpenableFile) {
  if (mimeType.includes('image')) return 'image';
  if (mimeType.includes('video')) return 'video';
  return /\.pdf$/i.test(fileName) ? 'document' : undefined;
}

function followLink(address: string, fileName: string) {
  const link = document.createElement('a');
  Object.assign(link, { href: address, download: fileName, target: '_blank', rel: 'noopener' });
  link.click();
}
