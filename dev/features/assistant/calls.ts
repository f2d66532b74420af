import type { CallGroup } from '../../host/hostCalls';

/** How the app opens these screens. The first call of a page is the one it opens with. */
export const assistantCalls: CallGroup[] = [
  { title: 'Assistant', page: 'chat-copilot', calls: ['chatCopilotRender()'] },
  {
    title: '… the open assistant',
    calls: [
      'chatCopilotOpen({"topic":"Communications"})',
      'chatCopilotSetMessageRequestText("Who works tomorrow?")',
      'chatCopilotSetMessageRequestVoice("")',
    ],
  },
];
