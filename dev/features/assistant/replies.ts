/*
 * Picks the assistant's reply to a message. The topic decides first: shift editing goes to the
 * forms, announcements get a draft around the writer's wish. For other topics, the message is
 * searched for the keys of a fixed table, whose replies can carry actions such as cards, images or
 * a refresh.
 */
import { shiftForms } from './shiftForms';

interface Reply {
  response?: string;
  stepId?: string;
  actions?: object[];
}

/** What the assistant answers, by the first word of the list that the question holds. */
const REPLIES: Record<string, Reply> = {
  $START: {
    response: '',
    actions: [
      {
        type: 'card',
        card: {
          title:
            '**Monday to Sunday is covered.** Two shifts are still open, and Luis is close to overtime.\n\nWhat would you like to know?',
          isTitleResponse: true,
          body: {
            type: 'buttonGroup',
            buttonGroup: [
              {
                text: 'Who works tomorrow?',
                action: { type: 'prompt', prompt: { content: 'Who works tomorrow? Answer in a table.' } },
              },
              {
                text: 'What can you do?',
                action: {
                  type: 'response',
                  response: 'I read the schedule and answer questions about it.',
                },
              },
              {
                text: 'Ask about a person',
                action: { type: 'input', input: 'When does Priya work?' },
              },
            ],
          },
        },
      },
    ],
  },
  table: {
    response:
      '# Tomorrow\n\n| Who | From | To |\n| --- | --- | --- |\n| Luis Ortega | 5:00 AM | 1:00 PM |\n| Priya Raman | 9:00 AM | 5:00 PM |\n\nNobody is on *vacation*.',
  },
  code: { response: 'The formula of your report:\n\n```\nif (hours < 40) return hours * rate;\n```' },
  picture: {
    response: 'The oven should look like this.',
    actions: [
      {
        type: 'image',
        image: { imageUrl: 'media/oven.svg', header: 'The new deck oven', footer: 'Left door **closed**.' },
      },
    ],
  },
  swap: {
    response: 'Luis and Priya have swapped their shifts.',
    actions: [{ type: 'refresh', refresh: { entities: ['Schedule'], attributes: { week: 2 } } }],
  },
  bye: { response: '$END' },
  long: { response: Array.from({ length: 60 }, (_, day) => writeDay(day + 1)).join('\n\n') },
};

/**
 * Has to be a hoisted function, since the table above calls it while the module loads. It gets 1
 * to 60, as the index starts at 0.
 */
function writeDay(day: number) {
  return `## Day ${day}\n\nLuis bakes **from five to one**, Priya leads the counter [until five](https://example.com/${day}), and Jonas closes.\n\n- Bread: 120 loaves\n- Croissants: 80, half of them *filled*\n- The deck oven needs ten minutes more than the old one.`;
}

const writeDraft = (wish: string): Reply => ({
  response: `**Good news, "Harbor Lane" team!**\n${wish} 🥐\n\n- Bring your apron\n- Ask Priya & Jonas if you can't come`,
});

/** The reply to a message of the chat or of the writing help; nothing for one that holds none of the words. */
export function findReply(topic: string | null, content: unknown): Reply | undefined {
  // The content is passed on unconverted, because a form sends an object whose fields are still
  // needed.
  if (topic === 'ShiftEditAssistant') return shiftForms(content);
  if (topic === 'Communications' || topic === 'Announcements') return writeDraft(String(content).trim());
  // Keys are tried in the order of the table, and the first one found wins: a message with both
  // "picture" and "code" gets the code. Case counts, and a part of a word is enough, so "stable"
  // finds "table". Missing content turns into "undefined" and an object into "[object Object]",
  // neither of which holds a key.
  const word = Object.keys(REPLIES).find((key) => String(content).includes(key));
  // Undefined tells the chat handler to use its stock sentence.
  return word ? REPLIES[word] : undefined;
}
