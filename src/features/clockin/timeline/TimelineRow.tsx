/*
 * Draws one timeline entry as an icon with a translated label. The clock type picks the icon and
 * the set of texts, the time and isPlanned pick one text of that set, and data attributes pick the
 * colours.
 */
import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import { clockTypeIcons } from '../../timekeeping/shared/clockTypeIcons';
import type { TimelineEntry } from './buildTimeline';
import { TimelineMark } from './timelineMark';
import { TIMELINE_TEXTS } from './timelineTexts';

/** One punch. While the shift goes on, the colour tells what has been done from what is planned. */
export function TimelineRow({ entry, progressive }: { entry: TimelineEntry; progressive?: boolean }) {
  const { t } = useTexts('clockIn');
  const { clockType, time, timeZone, isPlanned } = entry;
  const Icon = clockTypeIcons[clockType];
  const texts = TIMELINE_TEXTS[clockType];
  // Without a time even a planned punch gets the plain text. A type whose texts are null keeps an
  // empty label.
  const text = time ? texts?.[isPlanned ? 'planned' : 'done'] : texts?.plain;
  // Unless the run is progressive, data-state matches neither colour rule and the mark stays grey.
  return (
    <Row>
      <TimelineMark data-state={progressive && (isPlanned ? 'planned' : 'done')}>
        {Icon && <Icon size={12} />}
      </TimelineMark>
      <Label data-planned={isPlanned}>{text && t(text, { time: formatTime(time, timeZone) })}</Label>
    </Row>
  );
}

const Row = styled.div({ display: 'flex', alignItems: 'center', gap: 4, minHeight: '1.5rem' });

const Label = styled.span(({ theme }) => ({
  color: theme.colors.textMain,
  '&[data-planned=true]': { color: theme.colors.tableCell },
}));
