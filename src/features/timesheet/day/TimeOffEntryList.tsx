/*
 * Lists the time off of a day, keyed by request, or shows a short note when there is none.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { TimeOffRecord } from '../api/dayRecords';
import { EmptyNote } from './EmptyNote';
import { TimeOffEntry } from './TimeOffEntry';

export function TimeOffEntryList({ items }: { items: TimeOffRecord[] }) {
  const { t } = useTexts('timesheet');
  if (items.length === 0) return <EmptyNote>{t('day-no-time-off-entries')}</EmptyNote>;
  return (
    <List>
      <ListItems items={items} keyOf={({ timeOffRequestId }) => timeOffRequestId}>
        {({ type, minutes }) => <TimeOffEntry type={type} minutes={minutes} />}
      </ListItems>
    </List>
  );
}

/**
 * The selector matches each entry that follows another, so lines stand between entries and not
 * above the first.
 */
const List = styled.div({ '& > * + *': { marginTop: 10, paddingTop: 10, borderTop: '1px solid #eceef1' } });
