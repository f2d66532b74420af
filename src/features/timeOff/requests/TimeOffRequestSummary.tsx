/*
 * Lays out a request in two columns: its days beside an icon, and its reason, amounts, submission
 * date and status. The amounts come from formatRequestAmounts and the days from readPeriod, which
 * uses the time zone of the request's location. The elements are spans and a strong because the
 * card puts this summary inside a button, where HTML allows no block elements.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { BanknoteIcon } from '../../../ui/icons/BanknoteIcon';
import { PalmTreeIcon } from '../../../ui/icons/PalmTreeIcon';
import { nameCapitals } from '../../../ui/text/letterCase';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { formatRequestAmounts } from './formatRequestAmounts';
import { RequestStatusPill } from './RequestStatusPill';
import { readPeriod } from './readPeriod';

/** What was asked for, and what has become of it. */
export function TimeOffRequestSummary({ request }: { request: TimeOffRequest }) {
  const { t } = useTexts('timeOff');
  // Either can be undefined. A cash-out alone shows the banknote, both show both icons, and a
  // request with neither still gets the palm tree.
  const { timeOff, cashOut } = formatRequestAmounts(request);
  const { timeOffReasonType, createdDate, status } = request;
  return (
    <Columns>
      <When>
        <span>
          {(timeOff || !cashOut) && <PalmTreeIcon />}
          {cashOut && <BanknoteIcon />}
        </span>
        {listDays(request).map((line) => (
          <span key={line}>{line}</span>
        ))}
      </When>
      <What>
        <Name>{timeOffReasonType?.name}</Name>
        <span>
          {timeOff && t('request-value-time-off-amount', { amount: timeOff })}
          {timeOff && cashOut && ' | '}
          {cashOut && t('request-value-cash-out-amount', { amount: cashOut })}
        </span>
        {createdDate && (
          <Submitted>{t('request-submitted-date', { date: moment(createdDate).format('lll LT') })}</Submitted>
        )}
        <RequestStatusPill status={status} />
      </What>
    </Columns>
  );
}

/** The day, or the first and the last one. */
function listDays(request: TimeOffRequest) {
  // Without a start or an end there are no lines, and the column has its icon alone.
  const period = readPeriod(request);
  if (!period) return [];
  const [first, last] = [period.start, period.end].map((day) => day.format('llll'));
  // From 9:00 to 13:00 on one day gives one line, from March 3 to March 5 gives three. The lines
  // are React keys as well, so a single day mustn't be listed twice.
  return period.start.isSame(period.end, 'day') ? [first] : [first, '-', last];
}

/** The columns stand one above the other where large letters leave no room. */
const Columns = styled.span({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 12,
  padding: 16,
  fontSize: '0.875rem',
});

const When = styled.span(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  flex: '0 1 11ch',
  minWidth: 0,
  color: theme.colors.title,
  textAlign: 'center',
}));

/**
 * Starts at 16ch and takes the spare width, while the days keep to 11ch. Both grow with the
 * letters, which is what makes the columns wrap. Placing items at the start keeps the status pill
 * from stretching across.
 */
const What = styled.span({ flex: '1 1 16ch', display: 'grid', gap: 4, placeItems: 'start' });

const Name = styled.strong(({ theme }) => ({
  color: theme.colors.title,
  fontWeight: 500,
  ...nameCapitals,
  overflowWrap: 'anywhere',
}));

const Submitted = styled.span(({ theme }) => ({ color: theme.colors.historyRecordDescription }));
