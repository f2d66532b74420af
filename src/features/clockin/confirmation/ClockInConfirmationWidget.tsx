import { useRef } from 'react';
import { useIsShown } from '../../../core/platform/useIsShown';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { ThemeOverrideProvider } from '../../../ui/theme/ThemeOverrideProvider';
import { PositionProvider } from '../punch/PositionProvider';
import { ClockInConfirmationFlow, type ClockInConfirmationProps } from './ClockInConfirmationFlow';
import { ClockInRoute } from './ClockInRoute';
import { useFreshStart } from './useFreshStart';

export function ClockInConfirmationWidget({ onDone, ...props }: ClockInConfirmationProps) {
  const hasEnded = useRef(false);
  const isShown = useIsShown();
  if (!useFreshStart()) return null;
  // Somebody may tap twice before the host has closed the drawer, or have opened it again for something else.
  const end: typeof onDone = (details) => {
    if (!hasEnded.current && isShown()) onDone(details);
    hasEnded.current = true;
  };
  return (
    <ThemeOverrideProvider>
      <PositionProvider>
        <FlowRouter initialRoute={ClockInRoute.Loading}>
          <ClockInConfirmationFlow {...props} onDone={end} />
        </FlowRouter>
      </PositionProvider>
    </ThemeOverrideProvider>
  );
}
