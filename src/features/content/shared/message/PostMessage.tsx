import styled from '@emotion/styled';
import {
  type FocusEvent,
  lazy,
  type MouseEvent,
  type RefObject,
  Suspense,
  useEffect,
  useRef,
  useState,
} from 'react';
import { i18n } from '../../../../i18n/i18n';
import { languagePrefix } from '../../../../i18n/languages';
import { useTexts } from '../../../../i18n/useTexts';
import { keepLoading } from '../../../../loading/keepLoading';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { MessageHtml } from '../../../../ui/html/MessageHtml';
import { OnDemand } from '../../../../ui/OnDemand';
import type { TranslationCategory } from '../writingHelpVocabulary';

interface PostMessageProps {
  /** The stored HTML of a post or comment. */
  text: string;
  /** Its language: whoever reads another one is offered a translation. */
  locale?: string;
  /** Where it stands; the newsfeed unless told otherwise. */
  translationCategory?: TranslationCategory;
  /** Shows a long text whole from the start. */
  isWhole?: boolean;
  /** How many lines of a long text show. */
  mostLines?: number;
  /** Somebody wants the rest of a long text, or follows a link in it. */
  onReadMore?: () => void;
}

/** A written text. Of a long one the first lines show until somebody asks for more. */
export function PostMessage({
  text,
  locale,
  translationCategory,
  isWhole = false,
  mostLines = 5,
  onReadMore,
}: PostMessageProps) {
  const message = useRef<HTMLDivElement>(null);
  const [translatedText, setTranslatedText] = useState('');
  const [isExpanded, setIsExpanded] = useState(isWhole);
  const isCut = useIsCut(message, translatedText || text) && !isExpanded;

  function expand() {
    setIsExpanded(true);
    onReadMore?.();
  }

  function noticeLink({ target }: MouseEvent) {
    if ((target as Element).closest('a')) onReadMore?.();
  }

  /** The keys also lead to links below the lines that show. */
  function uncover({ target, currentTarget }: FocusEvent) {
    const isBelow = target.getBoundingClientRect().top >= currentTarget.getBoundingClientRect().bottom;
    if (isCut && isBelow) expand();
  }

  return (
    <div>
      {/* Each text runs in the direction of its own language, and so does each paragraph in it. */}
      <Frame dir="auto">
        <Message
          ref={message}
          mostLines={isExpanded ? undefined : mostLines}
          onClick={noticeLink}
          onFocus={uncover}
        >
          <MessageHtml html={translatedText || text}>
            {text.includes('data-mention') && (
              <Suspense>
                <MentionCards key={text} message={message} />
              </Suspense>
            )}
          </MessageHtml>
        </Message>
        {isCut && <ReadMore onClick={expand} />}
      </Frame>
      {locale && languagePrefix(locale) !== languagePrefix(i18n.language) && (
        <OnDemand load={loadTranslateLink}>
          {({ TranslateLink }) => (
            <TranslateLink
              text={text}
              locale={locale}
              translationCategory={translationCategory}
              onTranslateViewChange={setTranslatedText}
            />
          )}
        </OnDemand>
      )}
    </div>
  );
}

/** Until the code of the cards comes, a mention is a name like any other. */
const MentionCards = lazy(async () => ({
  default: (await keepLoading(() => import('../mentions/MentionCards'))).MentionCards,
}));

const loadTranslateLink = () => import('./TranslateLink');

function ReadMore({ onClick }: { onClick: () => void }) {
  const { t } = useTexts('feed');
  return <LineEnd onClick={onClick}>{t('read-more')}</LineEnd>;
}

/** Whether the element has more lines than it shows. Measured once it has its place, so it costs no extra layout. */
function useIsCut(element: RefObject<HTMLElement | null>, text: string) {
  const [isCut, setIsCut] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another measure.
  useEffect(() => {
    const { current } = element;
    if (!current) return undefined;
    tellIsCut.set(current, setIsCut);
    observer.observe(current);
    return () => observer.unobserve(current);
  }, [element, text]);
  return isCut;
}

const tellIsCut = new WeakMap<Element, (isCut: boolean) => void>();

/** One for all texts: the browser asks each observer in every frame. */
const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) tellIsCut.get(target)?.(target.scrollHeight > target.clientHeight);
});

const Frame = styled.div({ position: 'relative' });

const Message = styled.div<{ mostLines?: number }>(({ theme, mostLines }) => ({
  lineHeight: 1.5,
  overflowWrap: 'anywhere',
  // Piled up accents would run over what stands below. With `hidden`, the text would scroll to a link with the focus.
  overflow: 'clip',
  ...(mostLines && { display: '-webkit-box', WebkitBoxOrient: 'vertical', WebkitLineClamp: mostLines }),
  // Deep in lists and quotes, each letter would have a line of its own.
  '& *': { minWidth: 120 },
  '& :is(p, li, h1, h2, h3, h4, h5, h6, blockquote, pre)': { unicodeBidi: 'plaintext' },
  '& p': { margin: '1em 0 0' },
  '& p:first-of-type': { marginTop: 0 },
  '& p:empty': { display: 'none' },
  '& ul, & ol': { margin: 0, paddingInlineStart: 40 },
  '& a': { color: theme.colors.tavrinColor, textDecoration: 'underline' },
  '& a:hover': { textDecoration: 'none' },
  // Further out, the ring would be cut off at the first and the last line.
  '& a:focus-visible': { outlineOffset: 0 },
}));

/** Pixels. No more than the margins of a card: the page would scroll sideways. */
const FADE = 16;

/** Covers the end of the last line, which fades into it. Both ends fade: texts run in either direction. */
const LineEnd = styled(PlainButton)(({ theme }) => {
  const clear = `rgba(${theme.colors.bgMainRgb}, 0)`;
  const background = theme.colors.bgMain;
  return {
    position: 'absolute',
    bottom: 0,
    insetInlineEnd: -FADE,
    padding: `0 ${FADE}px`,
    background: `linear-gradient(90deg, ${clear}, ${background} ${FADE}px calc(100% - ${FADE}px), ${clear})`,
    color: theme.colors.tavrinCtaColor,
    fontWeight: 500,
    lineHeight: 1.5,
  };
});
