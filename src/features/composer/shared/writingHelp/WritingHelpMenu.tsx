import type { ReactNode } from 'react';
import { useIsConsole } from '../../../../core/session/AppContext';
import { CopilotImproveButton } from './CopilotImproveButton';
import { HelpPanel } from './HelpPanel';
import type { WritingHelp } from './useWritingHelp';

interface WritingHelpMenuProps {
  help: WritingHelp;
  /** What else can be added to the text. */
  children: ReactNode;
}

/** On the phone, the help comes first among the things to add, and takes their place while it asks what to write. */
export function WritingHelpMenu({ help, children }: WritingHelpMenuProps) {
  if (useIsConsole()) return children;
  if (help.isAsking) return <HelpPanel help={help} />;
  return (
    <>
      <CopilotImproveButton help={help} />
      {children}
    </>
  );
}
