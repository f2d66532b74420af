/*
 * Loads the assistant's panel only when it is to be shown, and stops asking if the loading fails.
 */
import { OnDemand } from '../../../../ui/OnDemand';
import type { WritingHelp } from './useWritingHelp';

export const HelpPanel = ({ help }: { help: WritingHelp }) => (
  <OnDemand load={loadPanel} onFailure={() => help.setAsking(false)}>
    {({ CopilotAssistPanel }) => <CopilotAssistPanel help={help} />}
  </OnDemand>
);

const loadPanel = () => import('./CopilotAssistPanel');
