import { useIsConsole } from '../../../core/session/AppContext';
import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { ConsoleLauncher } from './ConsoleLauncher';
import { PhoneLauncher } from './PhoneLauncher';

interface CopilotLauncherProps {
  /** On the console, the chat hangs below this element. */
  anchorEl?: Element | null;
}

/** The chat with the assistant. It shows nothing until the host opens a topic. */
export const ChatCopilot = withThemeOverrides(
  function CopilotLauncher({ anchorEl }: CopilotLauncherProps) {
    return useIsConsole() ? <ConsoleLauncher anchorEl={anchorEl} /> : <PhoneLauncher />;
  },
  { fullSize: true },
);
