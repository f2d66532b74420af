import styled from '@emotion/styled';
import { type MouseEvent, useEffect, useState } from 'react';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { useSwitches } from '../../../../core/switches/useSwitches';
import { i18n } from '../../../../i18n/i18n';
import { languagePrefix } from '../../../../i18n/languages';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { touchArea } from '../../../../ui/theme/touchArea';
import { TranslationCategory } from '../writingHelpVocabulary';
import { useTranslation } from './useTranslation';

interface TranslateLinkProps {
  /** HTML. */
  text: string;
  /** The language of the text. Without one there is nothing to translate. */
  locale?: string;
  /** Where the text stands; in the newsfeed unless told otherwise. */
  translationCategory?: TranslationCategory;
  /** Gets the HTML to show in place of the text, or an empty text to show that again. Pass a stable function. */
  onTranslateViewChange: (html: string) => void;
  /** What the assistant should know besides. */
  extraContext?: Record<string, unknown>;
  /** Any size of CSS. */
  fontSize?: string;
}

/** Offers a text in the reader's language, unless it is written in that already. */
export function TranslateLink({
  translationCategory = TranslationCategory.Newsfeed,
  ...props
}: TranslateLinkProps) {
  const isOffered = useIsOffered(translationCategory);
  const isForeign = props.locale && languagePrefix(props.locale) !== languagePrefix(i18n.language);
  // Another text has another translation.
  return isOffered && isForeign ? (
    <OfferedLink key={props.text} {...props} translationCategory={translationCategory} />
  ) : null;
}

function useIsOffered(category: TranslationCategory) {
  const { isEnabled } = useSwitches();
  const { isNewsTranslationEnabled, isAnnouncementTranslationEnabled } = useMessagingPreferences();
  if (isEnabled('KillCopilot') || isEnabled('KillCopilotTranslationAssistant')) return false;
  return {
    [TranslationCategory.Newsfeed]: isNewsTranslationEnabled,
    [TranslationCategory.Announcement]: isAnnouncementTranslationEnabled,
    [TranslationCategory.ScheduleNote]: true,
    [TranslationCategory.ShiftNote]: true,
  }[category];
}

type OfferedLinkProps = TranslateLinkProps & { translationCategory: TranslationCategory };

function OfferedLink({ fontSize = '0.75rem', ...props }: OfferedLinkProps) {
  const [isAsked, setIsAsked] = useState(false);
  // Before the tap, a translation costs nothing: in a long list, hundreds of posts may be in another language.
  return (
    <Line style={{ fontSize }}>
      {isAsked ? <Translation {...props} /> : <ToggleLink isOpen={false} toggle={() => setIsAsked(true)} />}
    </Line>
  );
}

function Translation({ text, translationCategory, extraContext, onTranslateViewChange }: OfferedLinkProps) {
  const { t } = useTexts('feed');
  const { isOpen, toggle, translatedText } = useTranslation(text, translationCategory, extraContext);
  useEffect(() => {
    onTranslateViewChange(isOpen ? translatedText : '');
    // When the text changes, the translation of the old one must not stay.
    return () => onTranslateViewChange('');
  }, [onTranslateViewChange, isOpen, translatedText]);
  if (isOpen && !translatedText) return t('translating');
  return (
    <>
      <ToggleLink isOpen={isOpen} toggle={toggle} />
      {isOpen && <span>{t('translation-is-ai-generated')}</span>}
    </>
  );
}

function ToggleLink({ isOpen, toggle }: { isOpen: boolean; toggle: () => void }) {
  const { t } = useTexts('feed');
  function toggleAlone(event: MouseEvent) {
    event.stopPropagation();
    toggle();
  }
  return (
    <Link onClick={toggleAlone}>
      {isOpen ? t('see-original') : t('translate-to-language', { language: nameLanguage(i18n.language) })}
    </Link>
  );
}

/** Browsers know these by their English names only. */
const OWN_NAMES: Record<string, string> = { ga: 'Gaeilge', ht: 'kreyòl ayisyen', lb: 'Lëtzebuergesch' };

/** The name that the language has in itself, without its country; its code where the browser knows none. */
function nameLanguage(code: string) {
  const [language = code] = code.split('_');
  try {
    return (
      OWN_NAMES[language] ?? new Intl.DisplayNames([language], { type: 'language' }).of(language) ?? code
    );
  } catch {
    return code;
  }
}

const Line = styled.div(({ theme }) => ({
  marginBlockStart: '0.5rem',
  color: theme.colors.historyRecordDescription,
  lineHeight: 1.5,
}));

const Link = styled(PlainButton)({
  ...touchArea,
  marginInlineEnd: '0.5rem',
  color: '#3989d6',
  fontWeight: 500,
});
