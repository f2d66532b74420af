import styled from '@emotion/styled';
import type { CSSProperties } from 'react';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { LiveClockTime } from './LiveClockTime';

interface CurrentTimeDisplayProps {
  timeZone?: string;
  textAlign?: CSSProperties['textAlign'];
}

/** The time of the device, beside the time of the location when its clocks show another one. */
export function CurrentTimeDisplay({ timeZone, textAlign = 'center' }: CurrentTimeDisplayProps) {
  const { t } = useTexts('clockIn');
  if (!timeZone || moment().tz(timeZone).utcOffset() === moment().local().utcOffset()) {
    return (
      <div style={{ textAlign }}>
        <Label>{t('label-current-time')}</Label>
        <LiveClockTime isSystemTime />
      </div>
    );
  }
  return (
    <Columns>
      <div>
        <Label>{t('label-current-time')}</Label>
        <LiveClockTime isSystemTime isSmall />
      </div>
      <div>
        <Label>{t('label-location-time')}</Label>
        <LiveClockTime timeZone={timeZone} isSmall />
      </div>
    </Columns>
  );
}

const Label = styled.span({ color: '#1d1d26', fontSize: '0.8rem', lineHeight: 1.66 });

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
