/*
 * Loads the history of one report page by page and lists its entries above a pager. The page
 * number is local state and part of the query, so choosing another page loads it. The history is
 * loaded again when the report itself changes, and the section stays away while there is nothing
 * to show.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { useSkipFirstEffect } from '../../../ui/forms/useSkipFirstEffect';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { useLoadHistoryQuery } from '../api/moderationApi';
import type { ModerationReport } from '../api/reportRecords';
import { ModerationHistoryItem } from './ModerationHistoryItem';
import { Pager } from './Pager';

const PAGE_SIZE = 20;

/** What moderators and the system have done about a report. */
export function ModerationHistory({ report }: { report: ModerationReport }) {
  const { t } = useTexts('feed');
  const { messageId: id, withdrawn, status } = report;
  const [page, setPage] = useState(0);
  // A cached history may lack the latest decisions, so each mount and each change of page asks the
  // server again.
  const { data, isFetching, isError, refetch } = useLoadHistoryQuery(
    { id, page, size: PAGE_SIZE },
    { refetchOnMountOrArgChange: true },
  );
  // A decision changes the report but none of the query's arguments, so the query would not notice
  // it by itself.
  useSkipFirstEffect(() => void refetch(), [withdrawn, status]);
  // During the first load there is no data yet, so nothing is drawn, not even the loader. Later,
  // `data` keeps the last answer while the next one is loading, so the title and the pager stay.
  // An error is shown even without any entries.
  if (!data?.records.length && !isError) return null;
  return (
    <Section>
      <Title>
        <ClockIcon size={20} color="currentColor" />
        {t('moderation-history.title')}
      </Title>
      {isFetching ? (
        <Loader blocking={false} />
      ) : (
        <>
          {isError && <ErrorView reload={refetch} height={100} />}
          <Entries>
            <ListItems items={data?.records ?? []} keyOf={({ createdDate }) => createdDate}>
              {(record) => <ModerationHistoryItem record={record} />}
            </ListItems>
          </Entries>
        </>
      )}
      <Pager page={page} pageCount={data?.meta.pageCount ?? null} setPage={setPage} />
    </Section>
  );
}

const Section = styled.section({ padding: 20 });

const Title = styled.h2(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  margin: 0,
  color: theme.colors.darkTitle,
  fontSize: '0.9375rem',
}));

/**
 * The entries draw their own dots, so the list needs no markers and no indent.
 */
const Entries = styled.ol({ margin: '12px 0 0', padding: 0, listStyle: 'none' });
