import { useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { Loader } from '../../../ui/feedback/Loader';
import { selectModeration } from '../state/moderationSlice';

interface ModerationStateViewProps {
  /** Of the latest search. */
  status: FetchingStatus;
  /** Whether the table shows what somebody has looked for. */
  saysCount: boolean;
  retry: () => void;
}

/** Says that a search is on its way, has failed or found nothing, and otherwise how much it has found. */
export function ModerationStateView({ status, saysCount, retry }: ModerationStateViewProps) {
  const { t } = useTexts('global');
  const { meta, list } = useStoreSelector(selectModeration);
  const hasFailed = status === FetchingStatus.Failure;
  const isLoading = !hasFailed && (meta.page === null || status === FetchingStatus.Fetching);
  const count = saysCount ? (meta.total ?? undefined) : undefined;
  return (
    <>
      {hasFailed && <ErrorView message={t('error-happened')} reload={retry} height={200} />}
      {/* The loader covers the table alone: somebody may still be typing above it. */}
      {isLoading && <Loader locallyBlocked color="primary" bgColor="rgba(255, 255, 255, 0.7)" />}
      <FoundCount count={hasFailed || isLoading ? undefined : list.length ? count : 0}>
        <EmptyStateNotice useWhite message={t('no-search-results')} />
      </FoundCount>
    </>
  );
}
