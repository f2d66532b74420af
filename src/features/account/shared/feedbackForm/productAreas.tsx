import { BanknoteIcon } from '../../../../ui/icons/BanknoteIcon';
import { CalendarIcon } from '../../../../ui/icons/CalendarIcon';
import { ClockIcon } from '../../../../ui/icons/ClockIcon';
import { Icon } from '../../../../ui/icons/Icon';
import { PalmTreeIcon } from '../../../../ui/icons/PalmTreeIcon';

/** Each picture takes the colour of its tile. */
const LOOK = { size: 40, strokeWidth: 1.25, color: 'currentColor' };

/** A time clock at the wall. */
const TimeClockIcon = () => (
  <Icon {...LOOK}>
    <path d="M7 3h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2ZM8.500 6.500h7M9 11h.01M12 11h.01M15 11h.01M9 14h.01M12 14h.01M15 14h.01M9 17h.01M12 17h.01M15 17h.01" />
  </Icon>
);

const SpeechBubbleIcon = () => (
  <Icon {...LOOK}>
    <path d="M5 4h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-7l-5 4v-4H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2ZM8 10.500h.01M12 10.500h.01M16 10.500h.01" />
  </Icon>
);

/** Instant pay. Its tile leads to the help pages of the partner, not to the form. */
export const INSTANT_PAY_AREA = 'enduserform_tavrin_rereruzida';

/** What people may have trouble with. The support desk knows an area by its `value`, product analytics by its `elementId`. */
export const productAreas = [
  {
    textKey: 'feedbackForm:Scheduling',
    value: 'scheduling__forecasting__scheduling',
    elementId: 'Support_Scheduling_btn',
    picture: <CalendarIcon {...LOOK} />,
  },
  {
    textKey: 'feedbackForm:Time & Attendance',
    value: 'time_attendance',
    elementId: 'Support_TandA_btn',
    picture: <ClockIcon {...LOOK} />,
  },
  {
    textKey: 'feedbackForm:Time Off',
    value: 'time_attendance__time_off',
    elementId: 'Support_TimeOff_btn',
    picture: <PalmTreeIcon {...LOOK} />,
  },
  {
    textKey: 'feedbackForm:TTC',
    value: 'time_attendance__timeclock',
    elementId: 'Support_TTC_btn',
    picture: <TimeClockIcon />,
  },
  {
    textKey: 'feedbackForm:Tavrin RereruzIda',
    value: INSTANT_PAY_AREA,
    elementId: 'Support_QELL_btn',
    picture: <BanknoteIcon {...LOOK} />,
  },
  {
    textKey: 'feedbackForm:Others',
    value: '',
    elementId: 'Support_Other_btn',
    picture: <SpeechBubbleIcon />,
  },
] as const;
