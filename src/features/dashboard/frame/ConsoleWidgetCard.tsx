/*
 * Lays out a widget's card on the console: title, times, content and a link, each optional part
 * switched by `settings`. The figures come in as `children`, while `report` only supplies the
 * times and the reload. Hiding a widget goes through the store, which also says whether the
 * dashboard is being edited. The clock with the last update appears by the selector `section:hover
 * > &`, so it must stay a direct child of `WidgetCard`, which is a `section`.
 */
import styled from '@emotion/styled';
import { formatDateRange, formatTime } from '../../../core/dates/formatDates';
import { useDateTimeFormat } from '../../../core/dates/useDateTimeFormat';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { Icon } from '../../../ui/icons/Icon';
import { touchArea } from '../../../ui/theme/touchArea';
import { selectDashboard, toggleWidgetVisibility } from '../state/dashboardSlice';
import type { DashboardWidgetProps } from './DashboardWidget';
import { WidgetCard, WidgetTitle } from './WidgetCard';
import { WidgetEmptySkeleton } from './WidgetEmptySkeleton';

/** A widget on the console's dashboard, with its title and what can be done with it. */
export function ConsoleWidgetCard({
  report,
  settings,
  widgetId,
  name,
  buttonLabel,
  viewButtonClicked,
  children,
}: DashboardWidgetProps) {
  const { t } = useTexts('dashboard');
  const { formatDateTime } = useDateTimeFormat();
  const dispatch = useStoreDispatch();
  const { isEditMode } = useStoreSelector(selectDashboard);
  const { payload, reload } = report;
  // This return comes before the frame, so a card in its empty state has neither a title nor a
  // button to hide it, even in edit mode. Widgets without this setting show their title and link
  // while the payload is still missing.
  if (!payload && settings.showWidgetEmptyState) {
    return (
      <WidgetCard>
        <WidgetEmptySkeleton />
      </WidgetCard>
    );
  }
  // Without a payload the time is 0 and the week undefined. The checks for `> 0` below then leave
  // out the time, where a bare `lastUpdatedTime &&` would print a 0 on the card.
  const { lastUpdatedTime = 0, startOfWeek } = payload ?? {};
  return (
    <Frame>
      {isEditMode && (
        <HideButton
          aria-label={`${t('feed:hide')}: ${name}`}
          onClick={() => dispatch(toggleWidgetVisibility(widgetId))}
        >
          <CloseIcon size={16} />
        </HideButton>
      )}
      <WidgetCard>
        <WidgetTitle style={{ color: settings.titleColor }}>{name}</WidgetTitle>
        {settings.showRefreshButton && (
          <Refresh>
            {lastUpdatedTime > 0 && t('last-updated', { date: `@ ${formatTime(lastUpdatedTime)}` })}
            <RefreshButton aria-label={t('global:refresh.refresh')} onClick={reload}>
              <Icon size={16}>
                <path d="M19 12a7 7 0 1 1-2-5l2 2M19 4v5h-5" />
              </Icon>
            </RefreshButton>
          </Refresh>
        )}
        {settings.showWeekOfLabel && startOfWeek && (
          <Small>{t('global:week-of', { date: formatDateRange(startOfWeek) })}</Small>
        )}
        {settings.isToday && <Small>{t('global:today')}</Small>}
        <Content>{children}</Content>
        {settings.showLastUpdatedTime && lastUpdatedTime > 0 && (
          <Updated>
            <ClockIcon size={16} />
            <span>{t('last-updated', { date: formatDateTime(lastUpdatedTime) })}</span>
          </Updated>
        )}
        <ViewLink onClick={viewButtonClicked}>{buttonLabel}</ViewLink>
      </WidgetCard>
    </Frame>
  );
}

/**
 * Holds the hide button beside the card and not in it, because the card cuts off whatever reaches
 * over its edge.
 */
const Frame = styled.div({ position: 'relative', height: '100%' });

/**
 * Half of its 32 pixels, 16, lie outside on both sides, which centres the button on the card's
 * corner.
 */
const HideButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  zIndex: 1,
  top: -16,
  insetInlineEnd: -16,
  width: 32,
  height: 32,
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: '50%',
  background: '#fff',
}));

const Small = styled.span({ flexShrink: 0, fontSize: '0.625rem', fontWeight: 300 });

/**
 * Placed against `WidgetCard`, out of the flow, so it takes no height from the content.
 */
const Refresh = styled.div({
  position: 'absolute',
  top: 10,
  insetInlineEnd: 10,
  display: 'flex',
  width: 100,
  fontSize: '0.625rem',
  textAlign: 'end',
});

const RefreshButton = styled(PlainButton)({ ...touchArea, width: 22, height: 32 });

/** Takes all the room that is left, as a chart measures itself by it. In a narrow window, the figures scroll. */
const Content = styled.div({
  display: 'flex',
  flexDirection: 'column',
  flex: '1 0 1px',
  marginBottom: 8,
  minHeight: 'min-content',
  overflowX: 'auto',
});

/** Shows a clock while the pointer is on the card, and also its words while the pointer is on the clock. */
const Updated = styled.div({
  position: 'absolute',
  bottom: 12,
  insetInlineStart: 12,
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  padding: 4,
  borderRadius: 12,
  background: '#fff',
  fontSize: '0.75rem',
  opacity: 0,
  'section:hover > &': { opacity: 1 },
  '& span': { opacity: 0 },
  '&:hover span': { opacity: 1 },
});

/**
 * Lies in the bottom corner across from the clock, also out of the flow.
 */
const ViewLink = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  position: 'absolute',
  bottom: 12,
  insetInlineEnd: 16,
  color: theme.colors.primary,
  fontSize: '0.75rem',
}));
