import styled from '@emotion/styled';
import Typography from '@mui/material/Typography';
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
        <Typography variant="caption">{t('label-current-time')}</Typography>
        <LiveClockTime isSystemTime />
      </div>
    );
  }
  return (
    <Columns>
      <div>
        <Typography variant="caption">{t('label-current-time')}</Typography>
        <LiveClockTime isSystemTime isSmall />
      </div>
      <div>
        <Typography variant="caption">{t('label-location-time')}</Typography>
        <LiveClockTime timeZone={timeZone} isSmall />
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
