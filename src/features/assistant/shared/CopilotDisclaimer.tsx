/*
 * Shows a translated sentence in which `Trans` turns the marked words into a link that opens in a
 * new tab.
 */
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { CopilotCaption, CopilotLink } from './copilotParts';
import { AI_HELP_URL } from './copilotVocabulary';

/** Stands below everything that the assistant writes for people. */
export function CopilotDisclaimer() {
  const { t } = useTexts('chatCopilot');
  // The key is needed because the link is handed over in an array.
  const link = <CopilotLink key="link" href={AI_HELP_URL} target="_blank" rel="noopener" />;
  return (
    <CopilotCaption>
      <Trans t={t} i18nKey="footer-disclaimer-blurb" components={[link]} />
    </CopilotCaption>
  );
}
