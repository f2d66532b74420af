/*
 * Shows the clocks of one day as a table and connects it to the host by events. Rows, problems and
 * the edit function come from `clocks`; each row that `hasLine` accepts becomes a `ClockLine`, and
 * a deleted one also gets a `DeleteReasonSelect`. Outwards go two flags: whether anything has
 * changed, and whether it can be saved. Inwards come the host's save, which first takes the focus
 * from the field in use, and its cancel, which is passed straight on.
 */
import styled from '@emotion/styled';
import { useEffect, useEffectEvent } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { runLater } from '../../../core/platform/runLater';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { selectClocksV2 } from '../state/clocksV2Slice';
import { ClockLine } from './ClockLine';
import type { ClockProblem } from './clockRules';
import { clocksLayout } from './clocksLayout';
import { DeleteReasonSelect } from './DeleteReasonSelect';
import { pairedExpectedClock } from './pairedExpectedClock';
import { hasLine } from './transfers';
import type { ClockRows } from './useClockRows';

const events = INTEGRATION_EVENTS.dayClocks;

interface DayClocksTableProps {
  clocks: ClockRows;
  save: () => void;
  cancel: () => void;
}

/** The clocks of the day below each other. The host hears whether they can be saved, and says when. */
export function DayClocksTable({ clocks, save, cancel }: DayClocksTableProps) {
  const { t } = useTexts(['ta', 'global', 'timesheet']);
  const { readOnly, shiftBasedClocks } = useStoreSelector(selectClocksV2);
  const { workerId, rows, problems, isDirty, isValid, editRow } = clocks;
  // An untouched day has nothing to save, and a changed one with any problem left can't be saved
  // yet. The host needs both flags: a day may be dirty without being ready.
  const canSave = isDirty && isValid;

  useEffect(() => dispatchIntegrationEvent(events.handleIsDirty, { isDirty }), [isDirty]);
  useEffect(() => dispatchIntegrationEvent(events.handleSavingStatusChange, { canSave }), [canSave]);
  // The table goes with its last row, and then nothing here answers when the host says to save: it must not offer that.
  useEffect(
    () => () => {
      dispatchIntegrationEvent(events.handleIsDirty, { isDirty: false });
      dispatchIntegrationEvent(events.handleSavingStatusChange, { canSave: false });
    },
    [],
  );
  // Reads `isValid` and `save` of the latest render when it runs, not those of the render in which
  // the host's event came in.
  const saveValid = useEffectEvent(() => isValid && save());
  const leaveFieldAndSave = () => {
    // A tap on the app's button takes the focus from no field, and a time counts once its field is left.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    // Leaving the field may change a row. Saving in the same step would work with the rows, and
    // the verdict on them, from before that change.
    runLater(() => saveValid());
  };
  useIntegrationEvent(events.save, leaveFieldAndSave);
  useIntegrationEvent(events.cancelEditing, cancel);

  return (
    <>
      <Table>
        <thead>
          <tr>
            <th aria-hidden />
            {shiftBasedClocks.length > 0 && <th>{t('global:schedule')}</th>}
            <th>{t('ta:clock-type')}</th>
            <th>{t('global:time')}</th>
            <th>{t('timesheet:timesheet-filter-name-location')}</th>
            <th>{t('global:work-role')}</th>
            {!readOnly && <th>{t('global:action')}</th>}
          </tr>
        </thead>
        <tbody>
          <ListItems
            items={rows.filter((_row, index) => hasLine(rows, index))}
            keyOf={({ clockInRecordId }) => clockInRecordId}
            columns={7}
          >
            {(row) => {
              // `problems` and the neighbours follow the full list, so the position among the
              // visible lines won't do. With the way out of a transfer hidden at 1, its way in is
              // the second line but has index 2.
              const index = rows.indexOf(row);
              const line = { row, problems: problems[index], editRow };
              return (
                <>
                  <ClockLine
                    {...line}
                    before={rows[index - 1]}
                    isLast={index === rows.length - 1}
                    expected={pairedExpectedClock(row, rows, shiftBasedClocks)}
                    workerId={workerId}
                  />
                  {row.deleted && <DeleteReasonSelect {...line} />}
                </>
              );
            }}
          </ListItems>
        </tbody>
      </Table>
      <Message role="status">{problems.flat().map(describeProblem).find(Boolean)}</Message>
    </>
  );

  /** The message below the table. Some problems need none: their field shows them. */
  function describeProblem(problem: ClockProblem) {
    // The first problem with a message wins, in the order of the rows: for `[['note'],
    // ['clockType']]` the note is passed over and the wrong order is told.
    if (problem === 'clockType') return t('ta:clocks-are-out-of-order');
    // Gives `false` for `workerRole` and `note`, which `find(Boolean)` skips.
    return problem === 'clockTime' && 'Invalid clock times';
  }
}

const Table = styled.table(clocksLayout);

/**
 * Stands there without a message too. The minimum height keeps its room, so that nothing below
 * jumps when a text appears.
 */
const Message = styled.p(({ theme }) => ({
  minHeight: '1.5em',
  margin: '8px 0',
  color: theme.colors.errorColor,
  fontSize: '0.85rem',
}));
