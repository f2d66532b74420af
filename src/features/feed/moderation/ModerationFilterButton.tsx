/*
 * Lets moderators filter reports by status and by type of content. The filters in force come from
 * the caller, while the popover keeps a `choice` of its own that reaches `setFilters` only when it
 * is applied. As the popover is mounted only while open, each opening begins with the filters in
 * force, and a choice that was not applied is forgotten.
 */
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import type { PopoverPlace } from '../../../ui/menus/usePopover';
import type { ReportFilters } from '../api/reportRecords';
import { FilterButton } from '../filter/FilterButton';
import { FilterGroup, FilterPopover } from '../filter/FilterPopover';
import { PENDING_ONLY } from './useReportSearch';

interface ModerationFilterProps {
  filters: ReportFilters;
  setFilters: (filters: ReportFilters) => void;
}

/**
 * `as const` keeps the values and text keys as literal types, which the checkboxes below rely on.
 */
const STATUSES = [
  { value: 'Open', label: 'feed:moderation-list.pending-review' },
  { value: 'Closed', label: 'feed:moderation-list.reviewed' },
  { value: 'NotReported', label: 'feed:moderation-list.not-reported' },
] as const;
const TYPES = [
  { value: 'Post', label: 'feed:moderation-list.post' },
  { value: 'PostComment', label: 'feed:moderation-list.comment' },
] as const;

/**
 * Adds up the values of all groups: two statuses and one type make 3, and empty groups add
 * nothing.
 */
const countFilters = (filters: ReportFilters) => Object.values(filters).flat().length;

export function ModerationFilterButton(props: ModerationFilterProps) {
  return (
    <FilterButton
      id={buildElementId('News', 'Moderation_Filter_btn')}
      isFiltered={countFilters(props.filters) > 0}
    >
      {(isOpen, place) => isOpen && <ModerationFilterPopover {...place} {...props} />}
    </FilterButton>
  );
}

/**
 * `place` collects the remaining props, those of `PopoverPlace`, and goes on to `FilterPopover`
 * unchanged.
 */
function ModerationFilterPopover({ filters, setFilters, ...place }: ModerationFilterProps & PopoverPlace) {
  const { t } = useTexts('feed');
  // Takes `filters` only as the initial value. Reset stays available while either the filters in
  // force or this choice hold anything, so boxes that were ticked but not applied can be cleared
  // as well.
  const [choice, setChoice] = useState(filters);
  return (
    <FilterPopover
      {...place}
      apply={() => setFilters(choice)}
      reset={() => setFilters(PENDING_ONLY)}
      isClear={countFilters(filters) + countFilters(choice) === 0}
    >
      <FilterGroup label={t('filter-labels.status')}>
        <FilterCheckboxes
          options={STATUSES}
          chosen={choice.statuses}
          onChange={(statuses) => setChoice({ ...choice, statuses })}
        />
      </FilterGroup>
      <FilterGroup label={t('filter-labels.content-type')}>
        <FilterCheckboxes
          options={TYPES}
          chosen={choice.types}
          onChange={(types) => setChoice({ ...choice, types })}
        />
      </FilterGroup>
    </FilterPopover>
  );
}

/**
 * The type of `label` admits only the keys listed in the two constants, so that a mistyped key
 * does not compile.
 */
interface FilterCheckboxesProps<Value> {
  options: readonly { value: Value; label: (typeof STATUSES | typeof TYPES)[number]['label'] }[];
  chosen: Value[];
  /** Gets the chosen values in the order of the options. */
  onChange: (chosen: Value[]) => void;
}

/**
 * Rebuilds the list from the options on each change, instead of adding to or removing from
 * `chosen`. With only "Closed" chosen, ticking "Open" gives "Open", "Closed": the ticked option
 * follows `isChecked`, the others follow `chosen`. The order therefore does not depend on the
 * order of the clicks, and no value can occur twice.
 */
function FilterCheckboxes<Value extends string>({ options, chosen, onChange }: FilterCheckboxesProps<Value>) {
  const { t } = useTexts('feed');
  return options.map(({ value, label }) => (
    <LabeledCheckbox
      key={value}
      classic={false}
      label={t(label)}
      checked={chosen.includes(value)}
      onChange={(isChecked) =>
        onChange(
          options
            .map((option) => option.value)
            .filter((option) => (option === value ? isChecked : chosen.includes(option))),
        )
      }
    />
  ));
}
