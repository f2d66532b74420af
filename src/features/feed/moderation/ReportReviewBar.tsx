/*
 * Names who reported a post or comment and takes the decision to hide it or show it. A decision
 * goes through the mutation; once that succeeds, the host hears of it over the bridge and a
 * message confirms it. The wording depends on the type, the choice and whether the report was
 * still open. The bar keeps no copy of the report, so its labels change only with a new `report`
 * prop.
 */
import styled from '@emotion/styled';
import AvatarGroup from '@mui/material/AvatarGroup';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { useReadOnlyViewer } from '../actions/useReadOnlyViewer';
import { useReviewReportMutation } from '../api/moderationApi';
import type { ModerationReport } from '../api/reportRecords';

/**
 * In each pair, the first text is for the decision on an open report, the second for later
 * changes.
 */
const DONE_TEXTS = {
  Post: {
    hidden: ['feed:post-hidden-first-time', 'feed:post-hidden'],
    visible: ['feed:post-is-unhidden-now-first-time', 'feed:post-is-unhidden-now'],
  },
  PostComment: {
    hidden: ['feed:comment-hidden-first-time', 'feed:comment-hidden'],
    visible: ['feed:comment-is-unhidden-now-first-time', 'feed:comment-is-unhidden-now'],
  },
} as const;

/** Who has reported something, and the buttons to hide it or leave it visible. */
export function ReportReviewBar({ report }: { report: ModerationReport }) {
  const { t } = useTexts('feed');
  const showMessage = useSnackbarMessage();
  const [reviewReport, { isLoading }] = useReviewReportMutation();
  const isReadOnly = useReadOnlyViewer();
  const { messageId: id, type, status, withdrawn, reporters, reportCount } = report;

  const review = useAttempt(async (hide: boolean) => {
    const { error } = await reviewReport({ id, type, hide });
    // The mutation resolves with an `error` instead of rejecting, so without this check a failed
    // call would be announced as done, to the host too.
    if (error) return showMessage('error');
    dispatchIntegrationEvent(INTEGRATION_EVENTS.moderation.onPostModerated);
    // `status` comes from the render that started the decision, so an open report gets the first
    // text even if it is closed during the call. Hiding an open post gives
    // 'feed:post-hidden-first-time', hiding it again later 'feed:post-hidden'. Types other than
    // 'PostComment' use the texts for posts.
    const [firstText, laterText] =
      DONE_TEXTS[type === 'PostComment' ? type : 'Post'][hide ? 'hidden' : 'visible'];
    showMessage('success', t(status === 'Open' ? firstText : laterText));
  });

  // Locks both buttons while a decision is under way, so the opposite one can't be sent in the
  // meantime.
  const disabled = isLoading || isReadOnly;
  // A closed report has one button, which reverses the present state. Others have two: for a
  // visible post, hide sends true and keep visible sends false; for a withdrawn one, unhide sends
  // false and keep hidden sends true.
  const isClosed = status === 'Closed';
  // A single entry is shown by name. Otherwise the text gives `reportCount`, not the length of the
  // list. With `max` at 2, three entries show one avatar and "+2".
  return (
    <Bar>
      {reporters.length > 0 && (
        <Reporters>
          <AvatarGroup max={2} spacing={15} slotProps={{ surplus: { sx: SURPLUS } }}>
            {reporters.map(({ reporter }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: somebody may have reported it twice.
              <InitialsAvatar key={index} src={reporter} size={30} />
            ))}
          </AvatarGroup>
          <span>
            {t('global:label-with-value', {
              label: t('reported-by'),
              value:
                reporters.length === 1
                  ? reporters[0]?.reporter?.displayName
                  : t('reported-x-times', { count: reportCount }),
            })}
          </span>
        </Reporters>
      )}
      <Actions>
        <Button
          type="button"
          outlined={!isClosed}
          primary={isClosed}
          disabled={disabled}
          label={withdrawn ? t('moderation-actions.unhide') : t('moderation-actions.hide')}
          onClick={() => review(!withdrawn)}
        />
        {!isClosed && (
          <Button
            type="button"
            primary
            disabled={disabled}
            label={withdrawn ? t('moderation-actions.keep-hidden') : t('moderation-actions.keep-visible')}
            onClick={() => review(Boolean(withdrawn))}
          />
        )}
      </Actions>
    </Bar>
  );
}

/**
 * Gives the bubble with the surplus number the same size as the avatars, 30.
 */
const SURPLUS = { width: 30, height: 30, fontSize: '0.75rem' };

const Bar = styled.div({
  flex: 1,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '8px 16px',
  minHeight: 44,
});

const Reporters = styled.div({ display: 'flex', alignItems: 'center', gap: 8, fontSize: '0.8125rem' });

const Actions = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'flex-end',
  rowGap: 8,
  marginInlineStart: 'auto',
});
