import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { sendForm } from '../api/askAssistant';
import type { CopilotForm } from '../api/formRecords';
import { useIsAnswering } from '../screen/copilotHooks';
import { CopilotMessageBubble } from '../shared/CopilotMessageBubble';
import { CopilotMessageText } from '../shared/CopilotMessageText';
import { MarkdownText } from '../shared/MarkdownText';
import { ButtonColumn, CardButton } from './CardButton';
import { FormBody } from './FormBody';

interface CopilotFormCardProps {
  topic: CopilotTopic;
  form: CopilotForm;
  /** A later answer has taken its place: only the prompt is left. */
  disabled: boolean;
}

/** A form that the assistant asks somebody to fill in, or a question with a few buttons to answer it. */
export function CopilotFormCard({ topic, form, disabled }: CopilotFormCardProps) {
  const dispatch = useStoreDispatch();
  const isConsole = useIsConsole();
  // Until the answer comes, the form is only hidden: after a failure, what was filled in is there again.
  const isSent = useIsAnswering();
  const { fields = [] } = form;
  const hasValues = fields.some(({ input, select, toggle }) => input || select || toggle);
  const press = (name: string, label: string) =>
    dispatch(sendForm(topic, { button: name, formData: {} }, label));
  return (
    <>
      {form.prompt && (
        <CopilotMessageBubble data-answer isMobile={!isConsole}>
          <CopilotMessageText styleRevert dir="auto">
            <MarkdownText text={form.prompt} />
          </CopilotMessageText>
        </CopilotMessageBubble>
      )}
      {!disabled && (
        <div hidden={isSent}>
          {hasValues ? (
            <FormBody topic={topic} form={form} press={press} />
          ) : (
            <ButtonColumn>
              {fields.map(
                ({ button }) => button && <CardButton key={button.name} button={button} press={press} />,
              )}
            </ButtonColumn>
          )}
        </div>
      )}
    </>
  );
}
