import type { ReactNode } from 'react';
import { useIsConsole } from '../../../../core/session/AppContext';
import { OnDemand } from '../../../../ui/OnDemand';
import { CopilotImproveButton } from './CopilotImproveButton';
import { DraftRating } from './DraftRating';
import { HelpPanel } from './HelpPanel';
import type { WritingHelp } from './useWritingHelp';

interface HelpedMessageProps {
  help: WritingHelp;
  /** The field of the message, with `help.editor`. */
  children: ReactNode;
}

/** The message of a composer. A draft grows in its place. Below are its rating and, on the console, the help itself. */
export function HelpedMessage({ help, children }: HelpedMessageProps) {
  const isConsole = useIsConsole();
  return (
    <div>
      {/* Hidden, not removed: when the draft breaks off, the author's own text is back. */}
      <div hidden={help.isWriting}>{children}</div>
      {help.request && (
        <OnDemand load={loadDraft} onFailure={help.release}>
          {({ GrowingDraft }) =>
            help.request && (
              <GrowingDraft request={help.request} onFirstWords={help.startWriting} onEnd={help.finish} />
            )
          }
        </OnDemand>
      )}
      {isConsole && help.isAsking ? (
        <HelpPanel help={help} />
      ) : (
        <DraftRating help={help}>{isConsole && <CopilotImproveButton help={help} />}</DraftRating>
      )}
    </div>
  );
}

const loadDraft = () => import('./GrowingDraft');
