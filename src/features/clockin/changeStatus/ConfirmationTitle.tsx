import { useTexts } from '../../../i18n/useTexts';
import { BanknoteIcon } from '../../../ui/icons/BanknoteIcon';
import { type ClockType, findClockKind } from '../../timekeeping/shared/clockRecords';
import { clockTypeIcons } from '../../timekeeping/shared/clockTypeIcons';
import { ResumeIcon } from '../parts/clockIcons';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';

/** Null for clocking in and moving on, which have screens of their own. */
const TITLES: Record<ClockType, string | null> = {
  ShiftBegin: null,
  TransitionIn: null,
  TransitionOut: null,
  ShiftEnd: 'clockIn:confirmation-title-confirm-clock-out',
  RestBreakBegin: 'clockIn:confirmation-title-start-rest-break',
  RestBreakEnd: 'clockIn:confirmation-title-resume-shift',
  MealBreakBegin: 'clockIn:confirmation-title-start-meal-break',
  MealBreakEnd: 'clockIn:confirmation-title-resume-shift',
};

/** What the worker is about to confirm, or that they are asked for their tips first. */
export function ConfirmationTitle({ clockType, hasTips }: { clockType: ClockType; hasTips: boolean }) {
  const { t } = useTexts('clockIn');
  const isResuming = findClockKind({ clockType }) === 'BreakEnd';
  const Icon = hasTips ? BanknoteIcon : isResuming ? ResumeIcon : clockTypeIcons[clockType];
  const title = hasTips ? 'clockIn:confirmation-title-confirm-tips' : TITLES[clockType];
  return <ScreenTitle icon={<IconBadge>{Icon && <Icon />}</IconBadge>}>{title && t(title)}</ScreenTitle>;
}
