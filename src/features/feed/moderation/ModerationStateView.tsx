import { useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { selectModeration } from '../state/moderationSlice';

interface ModerationStateViewProps {
  /** Of the latest search. */
  status: FetchingStatus;
  retry: () => void;
}

/** What there is to say about the table. */
export function ModerationStateView({ status, retry }: ModerationStateViewProps) {
  const { t } = useTexts('global');
  const isReady = useStoreSelector((state) => selectModeration(state).meta.page !== null);
  const isEmpty = useStoreSelector((state) => selectModeration(state).list.length === 0);
  if (status === FetchingStatus.Failure)
    return <ErrorView message={t('error-happened')} reload={retry} height={200} />;
  // It covers the table alone: somebody may still be typing.
  if (!isReady || status === FetchingStatus.Fetching)
    return <Loader locallyBlocked color="primary" bgColor="rgba(255, 255, 255, 0.7)" />;
  return isEmpty && <EmptyStateNotice useWhite message={t('no-search-results')} />;
}
