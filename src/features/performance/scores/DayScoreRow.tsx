/*
 * Draws one day of points as a table row, with a second row for the note while that is open. The
 * row's button opens the note and the button inside the note closes it, both through the same
 * local state. Because it gives bare `tr` elements, it has to be rendered inside a table body.
 */
import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { useId, useState } from 'react';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { formatDate } from '../../../core/dates/formatDates';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { Icon } from '../../../ui/icons/Icon';
import type { DayScore } from '../api/rewardsRecords';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';

/** The points of a day, and why somebody has changed them. */
export function DayScoreRow({ score }: { score: DayScore }) {
  const { t } = useTexts('em');
  const { config, labels } = usePerformanceRewards();
  const [isOpen, setIsOpen] = useState(false);
  // Many of these rows share a page, so each needs an id of its own to tie its button to its note.
  const noteId = useId();
  const { year, dayOfTheYear, rewards, infractions, editReason } = score;
  // The day counts from 1 within its year: 2025 and 5 give Jan 5, 2025.
  const date = dateOfDay(year, dayOfTheYear);
  return (
    <>
      <tr>
        <th scope="row">
          <b>{date.format('dddd')}</b>
          <br />
          {formatDate(date)}
        </th>
        <td data-column={labels.rewardsPointsMessage.text}>{formatLimitPrecision(rewards)}</td>
        {config.isInfractionPointEnabled && (
          <td data-column={labels.infractionPointsMessage.text}>{formatLimitPrecision(infractions)}</td>
        )}
        <td>
          <NoteButton
            aria-label={`${t('notes')}: ${formatDate(date)}`}
            aria-expanded={isOpen}
            aria-controls={noteId}
            disabled={!editReason}
            onClick={() => setIsOpen(true)}
          >
            <Icon size={20} strokeWidth={1.5}>
              <path d="M5 4h14v11l-5 5H5ZM14 20v-5h5M8 8.5h8M8 12h5" />
            </Icon>
          </NoteButton>
        </td>
      </tr>
      {isOpen && (
        <tr id={noteId}>
          <NoteCell colSpan={4}>
            <Note>
              <span dir="auto">{editReason}</span>
              <NoteButton aria-label={t('global:close')} onClick={() => setIsOpen(false)}>
                <CloseIcon color="currentColor" />
              </NoteButton>
            </Note>
          </NoteCell>
        </tr>
      )}
    </>
  );
}

/**
 * The negative margin takes 16px off the height that the button adds to its row, and `auto`
 * centres it.
 */
const NoteButton = styled(IconButton)(({ theme }) => ({
  margin: '-8px auto',
  color: theme.colors.tavrinColor,
  '&:disabled': { color: '#d3d4d5', cursor: 'default' },
}));

/**
 * Without a `to` step the animation ends at the element's own transform, which is full height.
 */
const open = keyframes({ from: { transform: 'scaleY(0)' } });

const NoteCell = styled.td(({ theme }) => ({
  background: theme.colors.bgSecondary,
  transformOrigin: 'top',
  animation: `${open} 0.2s`,
  '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
}));

/**
 * The side margins are reset because the `auto` ones of `NoteButton` would take up the free space
 * that `space-between` is to put between text and button.
 */
const Note = styled.div({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  textAlign: 'start',
  '& button': { marginInline: 0 },
});
