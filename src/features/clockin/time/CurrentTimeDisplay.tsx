import styled from '@emotion/styled';
import type { CSSProperties } from 'react';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { ClockLabel } from './ClockLabel';
import { LiveClockTime } from './LiveClockTime';

interface CurrentTimeDisplayProps {
  timeZone?: string;
  textAlign?: CSSProperties['textAlign'];
  /** The size of the digits where two times stand side by side. */
  pairFontSize?: string;
}

/** The time of the device, beside the time of the location when its clocks show another one. */
export function CurrentTimeDisplay({
  timeZone,
  textAlign = 'center',
  pairFontSize = '2.125rem',
}: CurrentTimeDisplayProps) {
  const { t } = useTexts('clockIn');
  if (!timeZone || moment().tz(timeZone).utcOffset() === moment().local().utcOffset()) {
    return (
      <div style={{ textAlign }}>
        <ClockLabel>{t('label-current-time')}</ClockLabel>
        <LiveClockTime isSystemTime />
      </div>
    );
  }
  return (
    <Columns>
      <div>
        <ClockLabel>{t('label-current-time')}</ClockLabel>
        <LiveClockTime isSystemTime fontSize={pairFontSize} />
      </div>
      <div>
        <ClockLabel>{t('label-location-time')}</ClockLabel>
        <LiveClockTime timeZone={timeZone} fontSize={pairFontSize} />
      </div>
    </Columns>
  );
}

/** One below the other where large letters leave no room. The line before the first of a row is cut off. */
const Columns = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  overflow: 'hidden',
  textAlign: 'center',
  '& > div': {
    flex: '1 0 50%',
    minWidth: 'min-content',
    marginInlineStart: -1,
    borderInlineStart: `1px solid ${theme.colors.divider}`,
  },
}));
