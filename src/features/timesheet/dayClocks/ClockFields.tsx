/*
 * Renders the type, time, location and role cells of one clock as inputs. Each change ends in an
 * edit of the whole list of rows, since a new type or time may concern more than its own row.
 * Options for the role depend on the place of the clock, so they are looked up by its location.
 */
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { isSegmentHead } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import type { ClockLineProps } from './ClockLine';
import { ClockTimeField } from './ClockTimeField';
import { changeClockType } from './editClocks';
import { LocationPicker } from './LocationPicker';
import { RoleSwatch } from './RoleSwatch';
import { useChangePlace } from './useChangePlace';
import { useClockTypeOptions } from './useClockTypeOptions';
import { useDayRoles } from './useDayLookups';

/** The fields of a clock for somebody who corrects it: place and role only where work there begins. */
export function ClockFields(props: ClockLineProps) {
  // `problems` holds the names of faulty fields; without it no field is marked.
  const { row, problems = [], workerId, editRow } = props;
  const { t } = useTexts(['ta', 'global']);
  const types = useClockTypeOptions(row.clockType);
  // What the lookup returns besides the roles goes to the select as `late`, so it can deal with
  // roles that aren't there yet.
  const { roles, ...lateRoles } = useDayRoles(row.clockInLocation);
  // Copies the row at the index and passes the others on as the same objects. It suits fields that
  // concern no other row, such as the role.
  const change = (fields: Partial<ClockRow>) =>
    editRow(row, (rows, index) => rows.map((each, at) => (at === index ? { ...each, ...fields } : each)));
  const changePlace = useChangePlace(props);
  // For other clocks the location and role cells stay in the table but empty, so the columns keep
  // their places.
  const isHead = isSegmentHead(row);
  // An empty type is ignored, while an empty role is written to the row. The role select is hidden
  // for an empty list of roles but not for an undefined one: `undefined !== 0` holds, so it shows
  // while the roles are still missing.
  return (
    <>
      <td data-cell="type">
        <OptionSelect
          width="100%"
          placeholder={t('ta:clock-type')}
          options={types}
          value={row.clockType}
          error={problems.includes('clockType')}
          disabled={row.deleted}
          onChange={(type) => type && editRow(row, (rows, index) => changeClockType(rows, index, type))}
        />
      </td>
      <td data-cell="time">
        <ClockTimeField {...props} />
      </td>
      <td data-cell="location">
        {isHead && (
          <LocationPicker workerId={workerId} row={row} onChange={changePlace} disabled={row.deleted} />
        )}
      </td>
      <td data-cell="role">
        {isHead && roles?.length !== 0 && (
          <OptionSelect
            width="100%"
            placeholder={t('global:work-role')}
            late={lateRoles}
            options={roles?.map(({ workerRole, displayWorkerRoleName, roleColor }) => ({
              value: workerRole,
              label: displayWorkerRoleName ?? workerRole,
              icon: <RoleSwatch color={roleColor} />,
            }))}
            value={row.workerRole}
            error={problems.includes('workerRole')}
            disabled={row.deleted}
            onChange={(workerRole) => change({ workerRole })}
          />
        )}
      </td>
    </>
  );
}
