import styled from '@emotion/styled';
import { type MouseEvent, useEffect } from 'react';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { useSwitches } from '../../../../core/switches/useSwitches';
import { i18n } from '../../../../i18n/i18n';
import { languagePrefix } from '../../../../i18n/languages';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { touchArea } from '../../../../ui/theme/touchArea';
import { TranslationCategory } from '../copilotVocabulary';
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

function OfferedLink({
  text,
  translationCategory,
  extraContext,
  onTranslateViewChange,
  fontSize = '0.75rem',
}: TranslateLinkProps & { translationCategory: TranslationCategory }) {
  const { t } = useTexts('feed');
  const { isOpen, toggle, translatedText } = useTranslation(text, translationCategory, extraContext);
  useEffect(() => {
    onTranslateViewChange(isOpen ? translatedText : '');
  }, [onTranslateViewChange, isOpen, translatedText]);

  function toggleAlone(event: MouseEvent) {
    event.stopPropagation();
    toggle();
  }

  return (
    <Line style={{ fontSize }}>
      {isOpen && !translatedText ? (
        t('translating')
      ) : (
        <Link onClick={toggleAlone}>
          {isOpen ? t('see-original') : t('translate-to-language', { language: nameLanguage(i18n.language) })}
        </Link>
      )}
      {isOpen && translatedText && <span>{t('translation-is-ai-generated')}</span>}
    </Line>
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
