/*
 * Shows the place of a clock as a field that looks like the selects beside it, and opens a search
 * on demand. The search is mounted only while `isOpen` is set, and its code is loaded with the
 * first opening. A chosen place goes to `onChange`; the field itself keeps no copy and shows what
 * `row` says.
 */
import { useRef, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PickerTextField } from '../../../ui/forms/PickerTextField';
import { ChevronDownIcon } from '../../../ui/icons/ChevronIcons';
import { OnDemand } from '../../../ui/OnDemand';
import type { ClockRow } from '../state/clocksV2Slice';

interface LocationPickerProps {
  /** Whose places are offered. */
  workerId: string;
  row: ClockRow;
  /**
   * Gets id, name and time zone together. With a new place but the old zone, the clock's time
   * would be read on the wrong clocks.
   */
  onChange: (place: Partial<ClockRow>) => void;
  disabled?: boolean;
}

/** Where a segment of the day was worked. A tap opens a search for another place. */
export function LocationPicker({ workerId, row, onChange, disabled }: LocationPickerProps) {
  const { t } = useTexts('timesheet');
  const field = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <div ref={field}>
      <PickerTextField
        fullWidth
        text={row.clockInLocationName ?? ''}
        placeholder={t('timesheet-filter-name-location')}
        // In line with the arrows of the selects around it.
        icon={<ChevronDownIcon style={{ marginInlineEnd: -10 }} />}
        disabled={disabled}
        open={() => setIsOpen(true)}
      />
      {isOpen && (
        <OnDemand load={loadSearch} onFailure={() => setIsOpen(false)}>
          {(LocationSearch) => (
            <LocationSearch
              workerId={workerId}
              findField={() => field.current}
              current={row.clockInLocationName}
              close={() => setIsOpen(false)}
              choose={({ businessId, displayName, timeZone }) =>
                onChange({
                  clockInLocation: businessId,
                  clockInLocationName: displayName,
                  clockInTimezone: timeZone,
                })
              }
            />
          )}
        </OnDemand>
      )}
    </div>
  );
}

/**
 * Defined outside the component, so it stays the same function from render to render.
 */
const loadSearch = async () => (await import('./LocationSearch')).LocationSearch;
