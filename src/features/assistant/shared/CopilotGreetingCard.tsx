/*
 * Draws a card with a greeting, links to help and terms, and a button to continue. Pressing the
 * button tells the server first, then remembers the topic in the profile if the server accepted,
 * and finally hands control back through onContinueClick. While the request runs, a spinner takes
 * the place of the whole content.
 */
import styled from '@emotion/styled';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { TERMS_OF_SERVICE_URL } from '../../person/shared/instantPayPartner';
import { useAckTopicMutation } from '../api/chatCopilotApi';
import { useAcknowledgeTopic } from './acknowledgedTopics';
import { CopilotAvatarIcon } from './copilotIcons';
import { CopilotLink, CopilotSpinner } from './copilotParts';
import { AI_HELP_URL } from './copilotVocabulary';

interface CopilotGreetingCardProps {
  topic: CopilotTopic;
  /** Offered by the writing topics alone. */
  closeCopilot?: () => void;
  /** The person goes on, also when the server has refused: then the card comes back next time. */
  onContinueClick: () => void;
}

const WRITING_GREETING = 'chatCopilot:new-post-announcement-first-time-greeting-text';
const SCHEDULE_GREETING = 'chatCopilot:schedule-first-time-greeting-text';
/**
 * Partial, because a topic without an entry, such as Communications, falls back to
 * WRITING_GREETING when the card is drawn.
 */
const GREETINGS: Partial<Record<CopilotTopic, string>> = {
  [CopilotTopic.Schedule]: SCHEDULE_GREETING,
  [CopilotTopic.InSituSchedule]: SCHEDULE_GREETING,
  [CopilotTopic.FormulaExplanation]: 'chatCopilot:formula-explanation-first-time-greeting-text',
  [CopilotTopic.ShiftEditAssistant]: 'chatCopilot:shift-edit-assistant-first-time-greeting-text',
};

/** Asks whoever opens a topic for the first time to agree to its terms. */
export function CopilotGreetingCard({ topic, closeCopilot, onContinueClick }: CopilotGreetingCardProps) {
  const { t } = useTexts(['chatCopilot', 'global']);
  const [acknowledge, { isLoading }] = useAckTopicMutation();
  const acknowledgeHere = useAcknowledgeTopic();
  const agree = async () => {
    // The trigger of an RTK Query mutation resolves with an error field instead of rejecting, so
    // the lines below run after a failure too, without a try.
    const { error } = await acknowledge(topic);
    // Only an accepted topic goes into the profile. Were a refused one added, the greeting
    // wouldn't come back, although the server knows nothing of the agreement.
    if (!error) acknowledgeHere(topic);
    onContinueClick();
  };
  // With the button gone, a second press can't send the topic again.
  if (isLoading) {
    return (
      <Card>
        <CopilotSpinner />
      </Card>
    );
  }
  // A handler alone isn't enough for the close button: with FormulaExplanation it is ignored.
  const isForWriting = [CopilotTopic.Communications, CopilotTopic.Announcements].includes(topic);
  return (
    <Card>
      {isForWriting && closeCopilot && <CornerButton autoFocus onClick={closeCopilot} />}
      <CopilotAvatarIcon />
      <Greeting>
        <Trans
          t={t}
          i18nKey={GREETINGS[topic] ?? WRITING_GREETING}
          components={[
            <CopilotLink key="help" href={AI_HELP_URL} target="_blank" rel="noopener" />,
            <CopilotLink key="terms" href={TERMS_OF_SERVICE_URL} target="_blank" rel="noopener" />,
          ]}
        />
      </Greeting>
      <ClassicButton
        id={buildElementId('Copilot', 'Continue_button')}
        label={t('global:continue')}
        onClick={agree}
      />
    </Card>
  );
}

/**
 * The relative position anchors CornerButton, and pre-line keeps the line breaks of the translated
 * greeting.
 */
const Card = styled.div({
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  padding: '12px 20px',
  background: '#fbfaf3',
  whiteSpace: 'pre-line',
});

const Greeting = styled.p({ margin: '10px 0 20px', fontSize: '0.875rem', textAlign: 'center' });

/**
 * The inline end follows the writing direction, so the button moves to the left corner in
 * right-to-left languages.
 */
const CornerButton = styled(CloseButton)({ position: 'absolute', insetBlockStart: 0, insetInlineEnd: 0 });
