/*
 * Draws a scheduled shift as a card with its date, its rows and, at full size, the company.
 * `buildShiftRows` turns the shift into rows first, with role details from the given cache and
 * location names from the nearby locations and the current one. A row with `minutes` is drawn by
 * `Length`, and one without by `Part`.
 */
import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { useAppState } from '../../../core/session/AppContext';
import { useHourMinutesDisplay } from '../../../core/switches/useSwitches';
import { formatLimitPrecision, UNKNOWN } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { LocationPinIcon } from '../../../ui/icons/LocationPinIcon';
import type { WorkerRole } from '../api/settingsCalls';
import type { Shift } from './clockRecords';
import { formatHoursMinutes } from './formatHoursMinutes';
import { buildShiftRows, type ShiftRow } from './shiftCard/buildShiftRows';
import { ShiftDate } from './shiftCard/ShiftDate';
import { useNearbyLocations } from './useBusinesses';

interface ShiftCardProps {
  shift: Shift;
  /** The names and colours of the work roles. */
  workerRolesCache: WorkerRole[];
  fullSize?: boolean;
}

/** A scheduled shift, also one that is split over locations or work roles. */
export function ShiftCard({ shift, workerRolesCache, fullSize = false }: ShiftCardProps) {
  const { business } = useAppState();
  const { list: nearby } = useNearbyLocations(business?.businessId);
  // `find` takes the first match, so a nearby record goes before the current location if both have
  // the same id.
  const locations = business ? [...nearby, business] : nearby;
  const findLocation = (id?: string) => locations.find(({ businessId }) => businessId === id);
  const rows = buildShiftRows(shift, {
    roles: workerRolesCache,
    findLocation: (id) => findLocation(id)?.displayName,
  });
  // The company comes from the current location, and from the shift's own location only if that
  // names none.
  const parentName = business?.parentName ?? findLocation(shift.businessId)?.parentName;
  // At full size the last row is left out of the list, so 2 of 3 rows are drawn here, while
  // `ShiftDate` still receives all of them.
  return (
    <Card>
      <ShiftDate shift={shift} rows={rows} fullSize={fullSize} />
      <Columns>
        <Rows>
          {(fullSize ? rows.slice(0, -1) : rows).map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a shift have no other name, and hold no state.
            <Row key={index} style={{ borderInlineStartColor: row.color ?? '#fff' }}>
              {row.minutes === undefined ? (
                <Part row={row} fullSize={fullSize} />
              ) : (
                <Length minutes={row.minutes} />
              )}
            </Row>
          ))}
        </Rows>
        {fullSize && <Company>{parentName}</Company>}
      </Columns>
    </Card>
  );
}

/**
 * At full size the times read as start and end, otherwise as the start alone. A time that formats
 * to nothing shows as `UNKNOWN`, so the line is never blank.
 */
function Part({ row, fullSize }: { row: ShiftRow; fullSize: boolean }) {
  const { start, end, role, color, location } = row;
  return (
    <>
      <strong>
        {(fullSize ? [start, end] : [start]).map((time) => formatTime(time) || UNKNOWN).join(' - ')}
      </strong>
      {role && (
        <Detail>
          <Dot style={{ background: color }} /> {role}
        </Detail>
      )}
      {location && (
        <Detail>
          <LocationPinIcon />
          {'\u00a0\u00a0'}
          {location}
        </Detail>
      )}
    </>
  );
}

/**
 * Shows 90 minutes as 1.5 with the unit for hours, or through `formatHoursMinutes` where that
 * display is switched on. A length that is not a number draws nothing, but its row remains.
 */
function Length({ minutes }: { minutes: number }) {
  const { t } = useTexts('global');
  const isInMinutes = useHourMinutesDisplay();
  if (Number.isNaN(minutes)) return null;
  return (
    <Detail>
      {isInMinutes ? formatHoursMinutes(minutes) : `${formatLimitPrecision(minutes / 60)} ${t('hrs')}`}
    </Detail>
  );
}

const Card = styled.article(({ theme }) => ({
  display: 'flex',
  gap: 12,
  marginBlock: 8,
  padding: 12,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.post,
  color: theme.colors.darkTitle,
}));

/** The company stands beside the shift, or below where letters are too large for that. */
const Columns = styled.div({ flex: 1, display: 'flex', flexWrap: 'wrap', gap: '4px 12px', minWidth: 0 });

/**
 * Grows 999 times as eagerly as the company beside it, so the rows get nearly all the spare width.
 * The company fills the line once it has wrapped below.
 */
const Rows = styled.div({ flex: '999 1 auto', minWidth: 0, maxWidth: '100%' });

const Row = styled.div({
  padding: '4px 10px',
  borderInlineStart: '6px solid',
  fontSize: '1rem',
  overflowWrap: 'anywhere',
});

const Detail = styled.div(({ theme }) => ({
  // Only the times decide how much room there must be: a long name breaks.
  width: 0,
  minWidth: '100%',
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
  '& svg': { verticalAlign: 'text-bottom' },
}));

const Dot = styled.i({
  display: 'inline-block',
  width: 8,
  height: 8,
  marginInlineEnd: 2,
  borderRadius: '50%',
});

const Company = styled.div(({ theme }) => ({
  flex: '1 1 30%',
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
  textAlign: 'end',
}));
