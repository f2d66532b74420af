import { build, type Rolldown } from 'vite';

const ENTRY = 'dev/features/messenger/chat/builtStandIn.ts';

let bundle: Promise<string> | undefined;

/** The module with which built pages connect to the chat service. */
export const isChatModule = (path: string) => /\/connectSendbird-[^/]*\.js$/.test(path);

/** What built pages get in its place: the service is played within the page. */
export function bundleChatStandIn() {
  bundle ??= build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, lib: { entry: ENTRY, formats: ['es'] } },
  }).then((built) => {
    const [{ output }] = built as Rolldown.RolldownOutput[] as [Rolldown.RolldownOutput];
    return output[0].code;
  });
  return bundle;
}
