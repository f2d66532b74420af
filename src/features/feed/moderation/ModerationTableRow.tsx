/*
 * Shows one moderation report as a table row and marks the row whose report is open. The row keeps
 * no state: a click on the author's name writes the report's key to the store, and the row
 * compares the stored key with its own. One change in the store therefore marks the new row and
 * unmarks the old one. The cells follow the order of the columns in ModerationTableHead.
 */
import styled from '@emotion/styled';
import { formatDate, parseUtcText } from '../../../core/dates/formatDates';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { EmployeeCardAction } from '../../../core/vocabulary/EmployeeCardAction';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { StatusPill } from '../../../ui/labels/StatusPill';
import { formatName } from '../../../ui/people/formatName';
import { cutLabel } from '../../../ui/text/cutLabel';
import { touchArea } from '../../../ui/theme/touchArea';
import { WorkerAvatar } from '../../workerCard/shared/WorkerAvatar';
import { type ModerationReport, moderationReportKey } from '../api/reportRecords';
import { selectModeration, setCurrentModerationId } from '../state/moderationSlice';

/**
 * A table row treats its height as a minimum, so a name that wraps can still make it taller.
 */
export const ROW_HEIGHT = 53;

/**
 * Made once, so each render hands the avatar the same array.
 */
const CARD_ACTIONS = [EmployeeCardAction.ViewSchedule, EmployeeCardAction.ViewTimesheet];

/** One report. The author's name opens it. */
export function ModerationTableRow({ report }: { report: ModerationReport }) {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const key = moderationReportKey(report);
  // Selects a boolean instead of the id, so the result changes just for the row that is opened and
  // the one that is left.
  const isOpen = useStoreSelector((state) => selectModeration(state).currentId === key);
  const { author } = report.item;
  // The date cell uses the first reporter, so it shows the latest report only if the list comes
  // newest first. An empty list gives undefined, and the cell says n-a.
  const [latest] = report.reporters;
  // A report that is both deleted and withdrawn reads as deleted. The name falls through `||`, so
  // an empty string also leads on to the display name and then to the dash.
  return (
    <Row aria-selected={isOpen}>
      <td>
        <Author>
          <WorkerAvatar worker={{ ...author, memberId: author.id }} size={28} actions={CARD_ACTIONS} />
          <Name onClick={() => dispatch(setCurrentModerationId(key))}>
            {formatName(author) || cutLabel(author.displayName) || '–'}
          </Name>
        </Author>
      </td>
      <td>
        <ReportStatus status={report.status} />
      </td>
      <td>{report.deleted ? t('deleted') : report.withdrawn ? t('withdrawn') : t('visible')}</td>
      <td data-column={t('moderation-table-head.reports-amount')}>{report.reportCount}</td>
      <td>{report.type === 'Post' ? t('moderation-list.post') : t('moderation-list.comment')}</td>
      <td>
        {latest?.reportedDate
          ? formatDate(parseUtcText(latest.reportedDate))
          : t('moderation-table-head.n-a')}
      </td>
    </Row>
  );
}

/**
 * Whatever is neither 'Open' nor 'NotReported' counts as reviewed, and so would a status that is
 * added later.
 */
function ReportStatus({ status }: Pick<ModerationReport, 'status'>) {
  const { t } = useTexts('feed');
  if (status === 'Open') return <StatusPill pending label={t('moderation-list.pending-review')} />;
  if (status === 'NotReported') return <StatusPill unknown label={t('moderation-list.not-reported')} />;
  return <StatusPill success label={t('moderation-list.reviewed')} />;
}

const Row = styled.tr(({ theme }) => ({
  height: ROW_HEIGHT,
  borderBottom: `1px solid ${theme.colors.itemBorder}`,
  '&[aria-selected=true]': { background: theme.colors.moderationActive },
}));

const Author = styled.div({ display: 'flex', alignItems: 'center', gap: 10 });

/**
 * A long name without spaces breaks within the cell instead of widening the column.
 */
const Name = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  color: theme.colors.primary,
  fontWeight: 500,
  textAlign: 'start',
  overflowWrap: 'anywhere',
}));
