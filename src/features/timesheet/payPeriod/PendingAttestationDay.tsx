/*
 * Shows one day that awaits attestation: a heading with its date, then its punches in the groups
 * that groupClocks makes, each under its role and location. The heading comes from
 * formatAttestationDay, which works out the year from the punches.
 */
import styled from '@emotion/styled';
import { Fragment } from 'react';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { moment } from '../../../core/dates/moment';
import { LocationPinIcon } from '../../../ui/icons/LocationPinIcon';
import type { PendingAttestation } from '../api/payPeriodCalls';
import { ClockEntryList } from '../day/ClockEntryList';
import { groupClocks } from '../day/groupClocks';

/** A day with its punches, as the worker is about to attest it. */
export function PendingAttestationDay({ attestation }: { attestation: PendingAttestation }) {
  // Wraps each punch as the `in` of an entry, the shape in which groupClocks gets them. A day
  // without a list counts as one without punches.
  const punches = (attestation.clockInRecordApis ?? []).map((punch) => ({ in: punch }));
  return (
    <section>
      <Day>{formatAttestationDay(attestation)}</Day>
      {groupClocks(punches).map(({ list, workerRole, locationName }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: missing punches have no other name, and none holds a state.
        <Fragment key={index}>
          <Place>
            {workerRole && <Role>{workerRole}</Role>}
            <Location>
              <LocationPinIcon /> {locationName}
            </Location>
          </Place>
          <ClockEntryList timeZone={list[0]?.clockInTimezone} timeClocks={list} />
        </Fragment>
      ))}
    </section>
  );
}

/** The server leaves out the year. It is that in which the day lies closest to its punches. */
export function formatAttestationDay({ dayOfTheYear, clockInRecordApis }: PendingAttestation) {
  // The list may have gaps, so the first punch with a time serves. Without one, moment takes the
  // current time, and the day falls in the year nearest to now.
  const near = moment(clockInRecordApis?.find((punch) => punch?.clockTime)?.clockTime);
  if (!dayOfTheYear) return near.format('dddd, LL');
  // For day 366 with a punch on day 1 of 2025, (1 - 366) / 366 rounds to -1 and gives 2024. The
  // other way round, day 1 with a punch on day 366 of 2024 gives 2025. Days close together round
  // to 0 and keep the punch's year.
  const year = near.year() + Math.round((near.dayOfYear() - dayOfTheYear) / 366);
  return dateOfDay(year, dayOfTheYear).format('dddd, LL');
}

const Day = styled.h2({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  margin: '0 0 8px',
  fontSize: '0.875rem',
  fontWeight: 600,
  '&::after': { content: '""', flex: 1, height: 5, background: '#e4e6e8' },
  'section + section > &': { marginTop: 20 },
});

const Place = styled.div({
  display: 'flex',
  justifyContent: 'space-between',
  gap: 8,
  marginBottom: 8,
  padding: '6px 8px',
  'ol + &': { marginTop: 12 },
  borderRadius: 6,
  background: '#f4f6f8',
  fontSize: '0.875rem',
});

const Role = styled.span(({ theme }) => ({
  ...theme.ellipsis,
  color: '#9A1010',
  textTransform: 'uppercase',
}));

/**
 * The automatic margin keeps the location at the far end also when there is no role beside it.
 */
const Location = styled.span(({ theme }) => ({
  ...theme.ellipsis,
  marginInlineStart: 'auto',
  color: '#74747b',
}));
