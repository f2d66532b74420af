import { useRef, useState } from 'react';
import { moment } from '../../../core/dates/moment';
import { useIsShown } from '../../../core/platform/useIsShown';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { ThemeOverrideProvider } from '../../../ui/theme/ThemeOverrideProvider';
import { PositionProvider } from '../punch/PositionProvider';
import { PunchProvider } from '../punch/PunchProvider';
import { ClockInConfirmationFlow, type ClockInConfirmationProps } from './ClockInConfirmationFlow';
import { ClockInRoute } from './ClockInRoute';
import { useFreshStart } from './useFreshStart';

export function ClockInConfirmationWidget(props: ClockInConfirmationProps) {
  const findDay = () => moment().dayOfYear();
  const [day, setDay] = useState(findDay);
  // A drawer that has stayed open overnight begins anew: all that it shows and has asked is about yesterday.
  useSeenAgain(() => setDay(findDay()));
  return <ClockInAction key={day} {...props} />;
}

function ClockInAction(props: ClockInConfirmationProps) {
  const { onDone, setLocationRequired, ...flow } = props;
  const hasEnded = useRef(false);
  const isShown = useIsShown();
  if (!useFreshStart()) return null;
  // The flow ends once. Somebody may tap twice before the host closes the drawer, or have opened it anew.
  const end: typeof onDone = (details) => {
    if (!hasEnded.current && isShown()) onDone(details);
    hasEnded.current = true;
  };
  return (
    <ThemeOverrideProvider>
      <PositionProvider>
        <FlowRouter initialRoute={ClockInRoute.Loading}>
          <PunchProvider setLocationRequired={setLocationRequired} onDone={() => end()}>
            <ClockInConfirmationFlow {...flow} onDone={end} />
          </PunchProvider>
        </FlowRouter>
      </PositionProvider>
    </ThemeOverrideProvider>
  );
}
