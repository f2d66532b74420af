/*
 * Lists calls as ready-made strings, with JSON arguments written inside them. The first group
 * names a page to render; the second has none, as its calls are for an assistant that is already
 * open.
 */
import type { CallGroup } from '../../host/hostCalls';

export const assistantCalls: CallGroup[] = [
  { title: 'Assistant', page: 'chat-copilot', calls: ['chatCopilotRender()'] },
  {
    title: '… the open assistant',
    calls: [
      'chatCopilotOpen({"topic":"Schedule","startOfWeek":"2025-01-06","endOfWeek":"2025-01-12"})',
      'chatCopilotOpen({"topic":"InSituSchedule","startOfWeek":"2025-01-06","endOfWeek":"2025-01-12"})',
      'chatCopilotOpen({"topic":"ShiftEditAssistant","startOfWeek":"2025-01-06","endOfWeek":"2025-01-12","shiftId":"shift-1"})',
      'chatCopilotSetMessageRequestText("Who works tomorrow?")',
      'chatCopilotSetMessageRequestVoice("")',
    ],
  },
];
