/*
 * Draws one request as a card, and lets the worker take it back where that is allowed.
 * useCancelRequest decides: without a `cancel` the card is a plain summary, with one it becomes a
 * row that slides aside to uncover a button. Whether it is open is up to the parent, which gets
 * the request's id through `select`, or nothing to close it.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffRequestSummary } from './TimeOffRequestSummary';
import { useCancelRequest } from './useCancelRequest';

interface TimeOffRequestCardProps {
  request: TimeOffRequest;
  isRefreshing: boolean;
  isSelected: boolean;
  select: (requestId?: string) => void;
}

/** One request. A tap on one that can still be taken back shows the button for it. */
export function TimeOffRequestCard({ request, isRefreshing, isSelected, select }: TimeOffRequestCardProps) {
  const { t } = useTexts('timeOff');
  // Called before the early return below, because hooks have to run in the same order at each
  // render.
  const { cancel, isCancelling } = useCancelRequest(request, isRefreshing);
  if (!cancel) {
    return (
      <Card>
        <TimeOffRequestSummary request={request} />
      </Card>
    );
  }
  return (
    <Card aria-busy={isCancelling}>
      <Slide isOpen={isSelected}>
        <Front
          aria-expanded={isSelected}
          disabled={isCancelling}
          onClick={() => select(isSelected ? undefined : request.objectId)}
        >
          <TimeOffRequestSummary request={request} />
          <ChevronRightIcon size={18} />
        </Front>
        <Panel>
          <CancelButton
            onClick={() => {
              // Nothing waits for the answer: the row closes at once, and isCancelling then dims
              // the card and disables its front.
              cancel();
              select();
            }}
          >
            <Cross>
              <CloseIcon color="currentColor" />
            </Cross>
            {t('requests-table-cancel')}
          </CancelButton>
        </Panel>
      </Slide>
    </Card>
  );
}

/**
 * Used twice, and both have to agree: the closed row is 84 pixels wider than the card, which puts
 * the panel of 84 pixels just past its edge.
 */
const PANEL_WIDTH = 84;

/**
 * Hiding the overflow is what keeps the closed panel out of sight.
 */
const Card = styled.article(({ theme }) => ({
  marginBottom: 12,
  borderRadius: 8,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.post,
  overflow: 'hidden',
  '&[aria-busy=true]': { opacity: 0.5 },
}));

/** The request makes room for the button, and stays whole: what the button takes back must be in sight. */
const Slide = styled.div<{ isOpen: boolean }>(({ isOpen }) => ({
  display: 'flex',
  marginInlineEnd: isOpen ? 0 : -PANEL_WIDTH,
  transition: 'margin 200ms',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
  '& > :last-child': { visibility: isOpen ? undefined : 'hidden' },
}));

/**
 * The card clips what sticks out, so the focus outline is drawn inside. The span is the root of
 * the summary; with minWidth 0 it can shrink when the panel comes in.
 */
const Front = styled(PlainButton)({
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  paddingInlineEnd: 6,
  minWidth: 0,
  textAlign: 'start',
  '&:disabled': { cursor: 'default' },
  '&:focus-visible': { outlineOffset: -4 },
  '& > span': { flex: 1, minWidth: 0 },
  '& > svg': { marginInlineStart: -12 },
});

/**
 * Visibility changes over the same 200ms as the margin, so the panel stays visible until it has
 * slid out. Hidden, its button can't be reached by keyboard either.
 */
const Panel = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: PANEL_WIDTH,
  transition: 'visibility 200ms',
}));

const CancelButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 6,
  width: '100%',
  height: '100%',
  minHeight: 44,
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
  hyphens: 'auto',
}));

const Cross = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  width: 40,
  height: 40,
  borderRadius: '50%',
  background: '#d02e2e',
  color: '#fff',
}));
