/*
 * Draws the header row of the moderation table from a fixed list of columns. The sort comes in as
 * an ordered list of field and direction pairs, and a click on a sortable heading only hands the
 * field to the parent, which owns the order. Arrows and `aria-sort` follow from that prop, so the
 * head keeps no state of its own.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';
import type { ModerationSort, ModerationSortField } from './sortReports';

interface ModerationTableHeadProps {
  sort: ModerationSort;
  onClick: (field: ModerationSortField) => void;
}

interface Column {
  /**
   * Takes the type of the first argument of `t`, so a label can be just what `t` accepts.
   */
  label: Parameters<ReturnType<typeof useTexts<'feed'>>['t']>[0];
  width?: number;
  /** Without it, nobody can sort by the column. */
  field?: ModerationSortField;
}

const COLUMNS: Column[] = [
  { label: 'feed:moderation-table-head.author', width: 200 },
  { label: 'feed:moderation-table-head.status', width: 220, field: 'reportStatus' },
  { label: 'feed:moderation-table-head.visibility' },
  { label: 'feed:moderation-table-head.reports-amount', field: 'reportCount' },
  { label: 'feed:moderation-table-head.content-type', field: 'type' },
  { label: 'feed:moderation-table-head.date', field: 'reportCreatedDate' },
];

/**
 * Counted from the list, so it follows when a column is added. The cells of ModerationTableRow
 * have to be changed by hand, in the same order.
 */
export const COLUMN_COUNT = COLUMNS.length;

/** The column that weighs most shows its direction, the others when somebody points at them. */
export function ModerationTableHead({ sort, onClick }: ModerationTableHeadProps) {
  const { t } = useTexts('feed');
  // A lookup made from the pairs: [['type', 'asc'], ['reportCount', 'desc']] gives { type: 'asc',
  // reportCount: 'desc' }. A field that the sort lacks gives undefined, and its arrow points down
  // as for 'desc'.
  const directions = Object.fromEntries(sort);
  const [[firstField] = []] = sort;
  return (
    <thead>
      <tr>
        {COLUMNS.map(({ label, width, field }) => {
          const isAscending = field && directions[field] === 'asc';
          const isFirst = field === firstField;
          return (
            <Head
              key={label}
              scope="col"
              style={{ width }}
              aria-sort={isFirst ? (isAscending ? 'ascending' : 'descending') : undefined}
            >
              {field ? (
                <SortButton data-first={isFirst} onClick={() => onClick(field)}>
                  {t(label)}
                  <svg width={8} height={5} aria-hidden>
                    <path d={isAscending ? 'M0 5h8L4 0z' : 'M0 0h8L4 5z'} fill="#0087E3" />
                  </svg>
                </SortButton>
              ) : (
                t(label)
              )}
            </Head>
          );
        })}
      </tr>
    </thead>
  );
}

/**
 * The background is needed because the rows scroll beneath the sticky cells.
 */
const Head = styled.th(({ theme }) => ({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  height: 44,
  background: theme.colors.tableHead,
  fontSize: '0.8125rem',
  fontWeight: 500,
}));

/**
 * Hides the arrow by opacity instead of leaving it out, so it keeps its room and the heading
 * doesn't shift when it appears.
 */
const SortButton = styled(PlainButton)(touchArea, {
  display: 'inline-flex',
  alignItems: 'center',
  gap: 6,
  textAlign: 'start',
  '& svg': { flexShrink: 0 },
  '&:not([data-first=true], :hover, :focus-visible) svg': { opacity: 0 },
});
