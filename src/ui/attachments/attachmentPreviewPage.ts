/*
 * Builds the page as one string, with the address in both the title and the element.
 */
import { escapeHtml } from '../html/escapeHtml';

/** The HTML of a page that shows one file and nothing else. */
export function attachmentPreviewPage(address: string, kind: 'image' | 'video'): string {
  // Escaped once for both places: a quote would otherwise end `src`, and a tag could end the
  // title.
  const source = escapeHtml(address);
  const content = {
    image: `<img src="${source}" alt="">`,
    video: `<video controls><source src="${source}" type="video/mp4"></video>`,
  };
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<title>${source}</title>
<style>
body { display: flex; align-items: center; justify-content: center; height: 100vh; margin: 0; background: black; }
img, video { max-width: 100%; max-height: 100%; }
</style>
</head>
<body>${content[kind]}</body>
</html>`;
}
