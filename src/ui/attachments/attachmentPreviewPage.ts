import { escapeHtml } from '../html/escapeHtml';

/** An outside service that shows documents in a frame. Without one the browser shows them itself. */
const DOCUMENT_VIEWER_URL: string | undefined = import.meta.env.VITE_DOCUMENT_VIEWER_URL;

export type PreviewKind = 'image' | 'video' | 'document';

/** The HTML of a page that shows one file and nothing else. */
export function attachmentPreviewPage(address: string, kind: PreviewKind): string {
  const source = escapeHtml(address);
  const content = {
    image: `<img src="${source}" alt="">`,
    video: `<video controls><source src="${source}" type="video/mp4"></video>`,
    document: `<iframe src="${escapeHtml(findDocumentViewer(address))}"></iframe>`,
  };
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<title>${source}</title>
<style>
body { display: flex; align-items: center; justify-content: center; height: 100vh; margin: 0; background: black; }
img, video { max-width: 100%; max-height: 100%; }
iframe { width: 100%; height: 100%; border: 0; }
</style>
</head>
<body>${content[kind]}</body>
</html>`;
}

function findDocumentViewer(address: string) {
  if (!DOCUMENT_VIEWER_URL) return address;
  const query = `embedded=true&url=${encodeURIComponent(address)}`;
  return `${DOCUMENT_VIEWER_URL}viewerng/viewer?${query}#toolbar=0&scrollbar=0`;
}
