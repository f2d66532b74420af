import type { CopilotReply, CopilotReplyAction } from './copilotRecords';

/**
 * The closing record of an answer with the text that was streamed before it. A picture or a card hides the answer's own
 * text, so it carries the text too.
 */
export function completeReply(text: string, record: CopilotReply = {}): CopilotReply {
  const { actions = [] } = record;
  if (!text) return record;
  const title = actions.find(({ card }) => card)?.card?.title ?? '';
  const carrier = actions.find(({ image }) => image) ?? actions.find(({ card }) => card);
  const addText = ({ image, card, ...action }: CopilotReplyAction): CopilotReplyAction => ({
    ...action,
    ...(image ? { image: { ...image, footer: text + title } } : { card: { ...card, title: text + title } }),
  });
  return {
    ...record,
    response: text,
    actions: actions.map((action) => (action === carrier ? addText(action) : action)),
  };
}
