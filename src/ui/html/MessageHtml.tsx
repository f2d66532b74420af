import { lazy, type ReactNode, Suspense } from 'react';
import { afterPaint } from '../../core/platform/afterPaint';
import { keepLoading } from '../../loading/keepLoading';
import { keepSimpleMarkup } from './keepSimpleMarkup';

interface MessageHtmlProps {
  html: string;
  /** Comes beside the HTML once all of it is there, as cards for mentions do. Simple HTML has no mentions. */
  children?: ReactNode;
}

/**
 * What somebody has written. Most messages are simple and show at once. In others, links and colours come a moment later,
 * with the sanitizer.
 */
export function MessageHtml({ html, children }: MessageHtmlProps) {
  if (keepSimpleMarkup(html) === html) return <SimpleHtml html={html} />;
  return (
    <Suspense fallback={<SimpleHtml html={html} />}>
      <SafeHtml html={html} />
      {children}
    </Suspense>
  );
}

function SimpleHtml({ html }: { html: string }) {
  // biome-ignore lint/security/noDangerouslySetInnerHtml: no tag is left that could do any harm.
  return <div dangerouslySetInnerHTML={{ __html: keepSimpleMarkup(html) }} />;
}

const SafeHtml = lazy(async () => {
  await new Promise<void>((resolve) => afterPaint(resolve));
  return { default: (await keepLoading(() => import('./SafeHtml'))).SafeHtml };
});
