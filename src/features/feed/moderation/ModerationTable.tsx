/*
 * Draws the current page of reports from the store, with sortable heads above and a pager below.
 * The store's `list` gives the order as keys, and `entities` holds the reports themselves. Clicks
 * on a head or on the pager only call `change`; the rows follow when the store has new results.
 */
import styled from '@emotion/styled';
import { useStoreSelector } from '../../../core/store/hooks';
import { ListItems } from '../../../ui/feedback/ListItems';
import { moderationReportKey } from '../api/reportRecords';
import { selectModeration } from '../state/moderationSlice';
import { COLUMN_COUNT, ModerationTableHead } from './ModerationTableHead';
import { ModerationTableRow, ROW_HEIGHT } from './ModerationTableRow';
import { Pager } from './Pager';
import { sortFirstBy } from './sortReports';
import { PAGE_SIZE, type useReportSearch } from './useReportSearch';

/**
 * Taken from the hook's return type, so that the props follow any change there.
 */
type ModerationTableProps = Pick<ReturnType<typeof useReportSearch>, 'search' | 'page' | 'change'>;

/** One page of reports. It is as high as a full one, so that the pager stays where it is. */
export function ModerationTable({ search, page, change }: ModerationTableProps) {
  const { list, entities, meta } = useStoreSelector(selectModeration);
  // A single filler row makes up for the reports that a page lacks: three too few give a row of 3
  // * `ROW_HEIGHT`. This holds only as long as real rows have that height. With no reports at all
  // there is no table, and so no filler either.
  const missingCount = PAGE_SIZE - list.length;
  return (
    <>
      {list.length > 0 && (
        <Table>
          <ModerationTableHead
            sort={search.sort}
            onClick={(field) => change({ sort: sortFirstBy(search.sort, field) })}
          />
          <tbody>
            <ListItems
              items={list.map((key) => entities[key])}
              keyOf={moderationReportKey}
              columns={COLUMN_COUNT}
            >
              {(report) => <ModerationTableRow report={report} />}
            </ListItems>
            {missingCount > 0 && (
              <tr aria-hidden style={{ height: missingCount * ROW_HEIGHT }}>
                <td colSpan={COLUMN_COUNT} />
              </tr>
            )}
          </tbody>
        </Table>
      )}
      <Pager page={page} pageCount={meta.pageCount} setPage={(chosen) => change({ page: chosen })} />
    </>
  );
}

/**
 * The second media query is the exact opposite of the first, so just one of them applies; for
 * that, `themeDevices.md` must be a bare condition that can follow "not all and". On narrow
 * screens each row is a wrapping flexbox. Its first two cells keep order 0, the `::before` with
 * order 1 takes the full width and forces a new line, and cells from the third on follow with
 * order 2. The filler row is hidden there, as rows have no fixed height.
 */
const Table = styled.table(({ theme }) => ({
  width: '100%',
  borderCollapse: 'collapse',
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
  textAlign: 'start',
  '& :is(th, td)': { padding: '4px 12px', textAlign: 'start' },
  [`@media ${theme.themeDevices.md}`]: { minWidth: 900 },
  // On a phone, a report has two lines: author and status, then all else. Of the heads, only those that sort are left.
  [`@media not all and ${theme.themeDevices.md}`]: {
    '&, & tbody': { display: 'block' },
    '& thead': {
      position: 'sticky',
      top: 0,
      zIndex: 1,
      display: 'block',
      background: theme.colors.tableHead,
    },
    '& tr': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', height: 'auto', padding: '4px 8px' },
    '& tr[aria-hidden], & th:not(:has(button))': { display: 'none' },
    '& :is(th, td)': { padding: '4px 5px' },
    '& th': { display: 'flex', alignItems: 'center', flexBasis: 'max-content' },
    '& td:first-of-type': { flex: '1 1 20ch' },
    '& tbody tr::before': { content: '""', order: 1, flexBasis: '100%' },
    '& td:nth-of-type(n + 3)': { order: 2 },
    '& [data-column]::before': { content: 'attr(data-column) " "' },
  },
}));
