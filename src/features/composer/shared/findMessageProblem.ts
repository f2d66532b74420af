import { removeTags } from '../../../ui/text/stripTags';

/** 5000 characters, and the line break at the end of the editor's HTML. */
const LONGEST_MESSAGE = 5001;

export const hasText = (html: string) => removeTags(html).replaceAll('&nbsp;', ' ').trim() !== '';

/** Why a message can't be sent. */
export function findMessageProblem(html: string): 'required' | 'message-too-long' | undefined {
  if (!hasText(html)) return 'required';
  return removeTags(html).length > LONGEST_MESSAGE ? 'message-too-long' : undefined;
}
