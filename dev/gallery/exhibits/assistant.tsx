/*
 * Shows the assistant's widgets in fixed states, with handlers that do nothing. The gallery picks
 * up the object exported as exhibits and uses its keys as headings and as names in the address, so
 * a key must not repeat one from another exhibit file.
 */
import { useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import { CopilotTopic } from '../../../src/core/vocabulary/CopilotTopic';
import { CopilotFeedbackPanel } from '../../../src/features/assistant/shared/CopilotFeedbackPanel';
import { CopilotGreetingCard } from '../../../src/features/assistant/shared/CopilotGreetingCard';
import { CopilotMessageBubble } from '../../../src/features/assistant/shared/CopilotMessageBubble';
import { CopilotMessageText } from '../../../src/features/assistant/shared/CopilotMessageText';
import { CopilotBetaBadge, CopilotSpinner } from '../../../src/features/assistant/shared/copilotParts';
import { COPILOT_FEEDBACK_DEFAULTS } from '../../../src/features/assistant/shared/copilotVocabulary';
import { MarkdownText } from '../../../src/features/assistant/shared/MarkdownText';
import { createStore } from '../../../src/shell/store/createStore';
import { Row } from './Row';

/**
 * Made once for the module, so drawing the exhibit again does not start a new store.
 */
const store = createStore({});

/**
 * One sample for many kinds of Markdown: heading, bold, line break, table, numbered list, link and
 * code block. The backticks are escaped because they would end the template string.
 */
const ANSWER = `# Tomorrow
Two shifts are **open**:
one in the morning.

| Who | From |
| --- | --- |
| Luis | 5:00 AM |

1. Ask [Priya](https://example.com)
2. Ask Jonas

\`\`\`
if (hours < 40) pay();
\`\`\``;

export const exhibits = {
  CopilotMessageBubble: () => (
    <>
      <CopilotMessageBubble isMobile outgoing>
        <CopilotMessageText outgoing>Who works tomorrow?</CopilotMessageText>
      </CopilotMessageBubble>
      <br />
      <CopilotMessageBubble isMobile>
        <CopilotMessageText styleRevert>
          <MarkdownText text={ANSWER} />
        </CopilotMessageText>
      </CopilotMessageBubble>
    </>
  ),
  CopilotGreetingCard: () => (
    <Provider store={store}>
      <CopilotGreetingCard
        topic={CopilotTopic.Communications}
        closeCopilot={() => {}}
        onContinueClick={() => {}}
      />
    </Provider>
  ),
  CopilotFeedbackPanel: () => (
    <>
      <Feedback />
      <Feedback isFromNewsFeed />
    </>
  ),
  CopilotBetaBadge: () => (
    <Row>
      <CopilotBetaBadge />
      <CopilotSpinner />
    </Row>
  ),
};

/**
 * A component of its own because useForm is a hook: each of the two panels gets its own form, and
 * a change in one leaves the other alone.
 */
function Feedback(props: { isFromNewsFeed?: boolean }) {
  const { control } = useForm({ defaultValues: COPILOT_FEEDBACK_DEFAULTS });
  return <CopilotFeedbackPanel open control={control} onClose={() => {}} onSubmit={() => {}} {...props} />;
}
