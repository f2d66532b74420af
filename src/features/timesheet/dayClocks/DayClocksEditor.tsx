/*
 * Joins the rows of a loaded day with the table, the button that adds a clock and the saving. One
 * `clocks` object holds the rows for all of them, so the table, the button and the save work on
 * the same state. It reads its record once the root has loaded it and is mounted anew for the
 * next.
 */
import styled from '@emotion/styled';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { Loader } from '../../../ui/feedback/Loader';
import type { TimesheetRecord } from '../api/clocksV2Api';
import { selectClocksV2 } from '../state/clocksV2Slice';
import { AddedClock } from './AddedClock';
import { DayClocksTable } from './DayClocksTable';
import { useAddClocks } from './useAddClocks';
import { useClockRows } from './useClockRows';
import { useSaveDay } from './useSaveDay';

export function DayClocksEditor({ record }: { record: TimesheetRecord }) {
  const { t } = useTexts('ta');
  const { readOnly } = useStoreSelector(selectClocksV2);
  const clocks = useClockRows(record);
  const addClocks = useAddClocks();
  // Saving works on the same `clocks`; while it runs, the day is inert and the loader lies outside
  // that part.
  const { save, cancel, isSaving } = useSaveDay(clocks);
  // A clock added here goes to the end: with three rows its index is 3. `AddedClock` stands
  // outside the choice between table and text, so it stays mounted when the first clock comes into
  // an empty day.
  return (
    <Day>
      {/* Nobody can change the day while it is saved: their changes would go when the saved day has loaded. */}
      <div inert={isSaving}>
        {clocks.rows.length > 0 ? (
          // Made anew after a reset: no half-typed time may stay.
          <DayClocksTable key={clocks.resets} clocks={clocks} save={save} cancel={cancel} />
        ) : (
          <p>{t('no-clocks')}</p>
        )}
        {!readOnly && (
          <AddLink onClick={() => clocks.edit((rows) => addClocks(rows, rows.length))}>
            {t('add-clock')}
          </AddLink>
        )}
        <AddedClock rows={clocks.rows} />
      </div>
      {isSaving && <Loader locallyBlocked />}
    </Day>
  );
}

const Day = styled.section({ position: 'relative', padding: 16, fontSize: '1rem' });

const AddLink = styled(PlainButton)(({ theme }) => ({
  minHeight: 44,
  color: theme.colors.primary,
  fontWeight: 500,
}));
