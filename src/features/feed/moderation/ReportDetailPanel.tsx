/*
 * Shows the post behind a report in a dialog over the table, with the review buttons above it and
 * the history below. useReportOrigin loads the post, and its status and result together decide
 * whether the post, a notice, a loader or an error appears. The panel has no flag for being open:
 * closing writes null to the current moderation id in the store. Escape and the close button also
 * give the focus back, a press outside doesn't.
 */
import styled from '@emotion/styled';
import ClickAwayListener from '@mui/material/ClickAwayListener';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useTexts } from '../../../i18n/useTexts';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import type { ModerationReport } from '../api/reportRecords';
import { PostAppearance } from '../card/PostAppearance';
import { PostCard } from '../card/PostCard';
import { setCurrentModerationId } from '../state/moderationSlice';
import { ModerationHistory } from './ModerationHistory';
import { ReportReviewBar } from './ReportReviewBar';
import { useReportOrigin } from './useReportOrigin';

/** A report beside the table: what was reported, what to do about it, and what has been done. */
export function ReportDetailPanel({ report }: { report: ModerationReport }) {
  const { t } = useTexts(['feed', 'global']);
  const dispatch = useStoreDispatch();
  // The initializer runs in the first render, before `autoFocus` moves the focus to the close
  // button, so it still finds the element that opened the panel. An effect would come too late.
  const [opener] = useState(() => document.activeElement);
  // Loads by itself only on mounting, so a panel for another report has to be mounted anew, for
  // instance by a key.
  const { post, status, load } = useReportOrigin(report);
  const isOfComment = report.type === 'PostComment';
  // A withdrawn post can still be reviewed, which is how it becomes visible again. A comment under
  // a withdrawn post can't be.
  const canReview = post && !report.deleted && !(isOfComment && post.withdrawn);

  // Leaves the focus alone: after a press outside it belongs to what was pressed, and focusing the
  // opener would take it away.
  const dismiss = () => dispatch(setCurrentModerationId(null));
  function close() {
    dismiss();
    if (opener instanceof HTMLElement) opener.focus();
  }

  // Sees the `close` of the latest render, although the listener is registered only once.
  const closeOnEscape = useEffectEvent(({ key }: KeyboardEvent) => key === 'Escape' && close());
  // On the document: when a decision removes the button that has the focus, the panel hears no keys any more.
  useEffect(() => {
    // Adding and removing need the very same function.
    const listen = (event: KeyboardEvent) => closeOnEscape(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, []);

  // `post` is undefined during the first load as well, so the notice waits for Success: null then
  // means deleted, undefined that the report is about something else. The history also appears
  // after a failure. Clicking away counts from the start of a press, so selecting text from inside
  // the panel to the outside doesn't close it.
  return (
    <ClickAwayListener mouseEvent="onMouseDown" touchEvent="onTouchStart" onClickAway={dismiss}>
      <Panel
        role="dialog"
        aria-label={isOfComment ? t('moderation-list.comment') : t('moderation-list.post')}
      >
        <Top>
          {canReview && <ReportReviewBar report={report} />}
          <EndButton autoFocus onClick={close} />
        </Top>
        {post && (
          <ErrorBoundaryWithFallback errorMessage={t('global:not-available')}>
            <PostCard post={post} appearance={PostAppearance.Moderation} />
          </ErrorBoundaryWithFallback>
        )}
        {status === FetchingStatus.Success && !post && (
          <EmptyStateNotice useWhite message={post === null ? t('deleted') : t('global:not-available')} />
        )}
        {status === FetchingStatus.Fetching && <Loader blocking={false} />}
        {status === FetchingStatus.Failure && (
          <ErrorView message={t('global:error-happened')} reload={load} height={200} />
        )}
        {status !== FetchingStatus.Fetching && <ModerationHistory report={report} />}
      </Panel>
    </ClickAwayListener>
  );
}

/**
 * At least 55% of the container, and 480px where there is room: 1000px gives 550, 700px gives 480,
 * and 400px gives the full 400.
 */
const Panel = styled.section(({ theme }) => ({
  position: 'absolute',
  insetBlock: 0,
  insetInlineEnd: 0,
  zIndex: 2,
  width: 'max(55%, min(100%, 480px))',
  borderInlineStart: `1px solid ${theme.colors.itemBorder}`,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.postComment,
  overflow: 'auto',
}));

const Top = styled.header({ display: 'flex', alignItems: 'flex-start', padding: '8px 8px 0 20px' });

const EndButton = styled(CloseButton)({
  marginInlineStart: 'auto',
  // The post below would cover a part of a ring around the button.
  '&:focus-visible': { outlineOffset: -2 },
});
