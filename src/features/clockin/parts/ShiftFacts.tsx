/*
 * Shows a shift as a card whose edge and role name share the colour of the role. The shift brings
 * its dates, its role and the id of its location, and the location adds the time zone and a name.
 */
import { useTheme } from '@emotion/react';
import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { LocationPinIcon } from '../../../ui/icons/LocationPinIcon';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';

/** When a shift is, in the time zone of its location, where, and in which role. */
export function ShiftFacts({ shift }: { shift: Partial<Shift> }) {
  const { t } = useTexts('clockIn');
  const { colors } = useTheme();
  const { getColor, getDisplayName } = useEnterpriseWorkerRoles();
  // Each of these may be absent. The times appear only when both dates are there, and the role
  // line only with a role.
  const { startDate, endDate, role } = shift;
  // The name from here is used only when the shift has no `businessDisplayName` of its own.
  const { timeZone, displayName } = useBusinessById(shift.businessId);
  // Covers a shift without a role colour, so that the edge of the card still gets one.
  const color = getColor(role) ?? colors.assessmentRank;
  return (
    <Card style={{ borderInlineStartColor: color }}>
      {startDate && endDate && (
        <Times>
          {formatTime(startDate, timeZone)} – {formatTime(endDate, timeZone)}{' '}
          <Length>
            {moment.duration(moment(endDate).diff(startDate)).hours()}
            {t('time-label-hours-short')}
          </Length>
        </Times>
      )}
      <div>
        <LocationPinIcon /> {shift.businessDisplayName ?? displayName}
      </div>
      {role && <strong style={{ color }}>{getDisplayName(role) ?? role}</strong>}
    </Card>
  );
}

/**
 * The border has no colour here, because the card's inline style sets it for each shift. The
 * inline-start properties put the edge on the right in right-to-left languages.
 */
const Card = styled.section({
  display: 'grid',
  gap: 4,
  margin: '12px 16px',
  paddingInlineStart: 12,
  borderInlineStart: '4px solid',
  '& svg': { verticalAlign: 'text-bottom' },
});

const Times = styled.div(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontSize: '1.15rem',
  fontWeight: 500,
}));

const Length = styled.span(({ theme }) => ({
  color: theme.colors.tableCell,
  fontSize: '1rem',
  fontWeight: 400,
}));
