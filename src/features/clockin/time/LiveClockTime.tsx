import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { useTickingNow } from './useTickingNow';

interface LiveClockTimeProps {
  timeZone?: string;
  /** Shows the minutes since then. */
  startTime?: string | null;
  /** Shows the minutes until then. */
  endTime?: string | null;
  fontSize?: string;
  /** Shows the time of the device. */
  isSystemTime?: boolean;
}

/** The time of day, or a number of minutes, that moves on by itself. */
export function LiveClockTime({ fontSize = 'min(3rem, 22vw)', ...time }: LiveClockTimeProps) {
  const { t } = useTexts('clockIn');
  const text = describeTime(moment(useTickingNow()), time);
  return (
    <Time style={{ fontSize }}>
      {typeof text === 'number' ? `${Math.max(0, text)}${t('time-label-minutes-short')}` : text}
    </Time>
  );
}

const Time = styled.div({ lineHeight: 1, fontVariantNumeric: 'tabular-nums' });

function describeTime(
  now: ReturnType<typeof moment>,
  { timeZone, startTime, endTime, isSystemTime }: LiveClockTimeProps,
) {
  if (startTime) return now.diff(startTime, 'minutes');
  if (endTime) return moment(endTime).diff(now, 'minutes');
  // Languages that write 17:05 or 오후 5:05 keep their own form.
  const format = now.localeData().longDateFormat('LT') === 'h:mm A' ? 'hh:mma' : 'LT';
  if (isSystemTime) return now.local().format(format);
  return (timeZone ? now.tz(timeZone) : now).format(format);
}
