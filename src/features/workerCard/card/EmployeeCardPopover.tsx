/*
 * Draws an open popover over the avatar that was tapped and repeats that avatar on top of the
 * card, so the face seems to stay while the card unfolds from it. Name, title and avatar come from
 * the props and show at once; the custom fields wait for the query, with a loader or an error view
 * until then. One weekStart feeds the query, the field rows and the actions, so they speak of the
 * same week. The card holds no open state: it is open while mounted, and each way out calls close,
 * after which the parent has to unmount it.
 */
import styled from '@emotion/styled';
import Popover from '@mui/material/Popover';
import { type ReactNode, useEffect, useEffectEvent, useId } from 'react';
import { moment } from '../../../core/dates/moment';
import { shiftByUtcOffset } from '../../../core/dates/shiftByUtcOffset';
import { useIsRTL } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { formatName } from '../../../ui/people/formatName';
import { type CardWorker, useEmployeeCardQuery } from '../api/employeeCardApi';
import type { CardOptions } from '../shared/CardOptions';
import { EmployeeCardFieldRow } from './EmployeeCardFieldRow';
import { useCardActions } from './useCardActions';

interface EmployeeCardPopoverProps extends CardOptions {
  worker: CardWorker;
  /** Of the avatar, in pixels. */
  size: number;
  avatar: ReactNode;
  /**
   * A function rather than an element, so the popover looks the button up when it places itself
   * instead of during render.
   */
  findFace: () => HTMLElement | null;
  close: () => void;
}

/** Who somebody is: their name and title beside the face that was tapped, below it what the server has to tell. */
export function EmployeeCardPopover({
  worker,
  size,
  avatar,
  findFace,
  close,
  ...options
}: EmployeeCardPopoverProps) {
  const titleId = useId();
  // A null turns into undefined because moment reads null as an invalid date but undefined as now.
  // Going back to the start of the week also keeps the query's argument the same from one render
  // to the next; the bare current time would differ each time. Where no day is given, the rows
  // count whole days from here: Wednesday noon in a week that began on Sunday is day 3.
  const weekStart = moment(options.startOfWeek ?? undefined).startOf('week');
  const { currentData, isError, refetch } = useEmployeeCardQuery({
    workerId: worker.memberId,
    startOfWeek: shiftByUtcOffset(weekStart).toISOString(),
    productArea: options.productArea,
  });
  const actions = useCardActions(worker, weekStart, options.actions);
  const name = useShownName(worker);
  const { openLeft = false } = options;
  // The same corner serves as anchor and as origin, so the card lies over the face and grows away
  // from it. Left to right without openLeft, false === false gives "left" and the card extends to
  // the right; either right-to-left or openLeft alone flips it, and both together give "left"
  // again. For a size of 32, the header starts 16 pixels in, behind the middle of the face, its
  // text at 16 + 19 = 35 and the body at 40.
  const corner = { vertical: 'top', horizontal: useIsRTL() === openLeft ? 'left' : 'right' } as const;
  /** Makes room on the side of the face. */
  const leave = (pixels: number) => ({ [openLeft ? 'marginInlineEnd' : 'marginInlineStart']: pixels });
  useCloseOnScroll(Boolean(options.hideOnScroll), close);
  return (
    <Popover
      open
      onClose={close}
      anchorEl={findFace}
      anchorOrigin={corner}
      transformOrigin={corner}
      slotProps={{
        paper: {
          role: 'dialog',
          'aria-labelledby': titleId,
          sx: {
            minWidth: 228 + size,
            // Large letters need more.
            width: `min(${(228 + size) / 16}rem, 100vw - 32px)`,
            maxWidth: 'none',
            background: 'none',
            boxShadow: 'none',
          },
        },
      }}
    >
      <Face
        onClick={close}
        aria-hidden
        tabIndex={-1}
        style={{ [openLeft ? 'insetInlineEnd' : 'insetInlineStart']: 0 }}
      >
        {avatar}
      </Face>
      <Header style={{ minHeight: size, ...leave(size / 2) }}>
        <div style={leave(size / 2 + 3)}>
          <Name id={titleId}>{name}</Name>
          <Title>
            {currentData?.jobTitle || worker.role || worker.roleTranslated || worker.localizedRole}
          </Title>
        </div>
      </Header>
      <Body style={leave(size + 8)}>
        {isError && <ErrorView reload={refetch} height={160} />}
        {!isError && !currentData && <Loader blocking={false} />}
        <ListItems items={currentData?.customFields ?? []} keyOf={({ name }) => name}>
          {(field) => (
            <EmployeeCardFieldRow
              field={field}
              worker={worker}
              weekStart={weekStart}
              dayOfTheWeek={options.dayOfTheWeek ?? moment().diff(weekStart, 'days')}
              close={close}
            />
          )}
        </ListItems>
        {actions.length > 0 && (
          <Actions>
            {actions.map(({ label, action }) => (
              <PlainButton
                key={label}
                onClick={() => {
                  // Runs before the card closes; if it throws, the card stays open.
                  action();
                  close();
                }}
              >
                {label}
              </PlainButton>
            ))}
          </Actions>
        )}
      </Body>
    </Popover>
  );
}

/** Of the last name only the first letter, unless the company shows names in full. */
function useShownName({ nickName, firstName, lastName }: CardWorker) {
  const isFull = useSwitches().isEnabled('ScheduleShowFullNames');
  // An empty nickname falls back to the first name, hence || and not ??. Without the switch,
  // "Ortega" is passed on as "O"; a missing last name stays undefined.
  return formatName({ firstName: nickName || firstName, lastName: isFull ? lastName : lastName?.charAt(0) });
}

function useCloseOnScroll(isWanted: boolean, close: () => void) {
  // The parent passes a new close on each render. The effect event calls the latest one without
  // being a dependency, so the listener isn't removed and added again every time.
  const closeCard = useEffectEvent(close);
  useEffect(() => {
    if (!isWanted) return;
    // One constant for adding and removing, since removeEventListener needs the same function; it
    // also keeps the scroll event from reaching close as an argument.
    const closeNow = () => closeCard();
    // Scroll events of inner elements don't bubble, so this hears the page scroll but not a
    // scrolling box within it.
    window.addEventListener('scroll', closeNow);
    return () => window.removeEventListener('scroll', closeNow);
  }, [isWanted]);
}

const BLUE = '#3989D6';

/**
 * Lies at the top corner of the card, exactly where the real avatar is underneath. It is a copy,
 * so it is hidden from screen readers and left out of the tab order.
 */
const Face = styled(PlainButton)({ position: 'absolute', top: 0, display: 'flex' });

/**
 * A flex child doesn't shrink below its content by default; without the minWidth of 0 a long name
 * would push out of the header instead of being cut.
 */
const Header = styled.header({
  display: 'flex',
  alignItems: 'center',
  padding: '2px 10px',
  borderRadius: '5px 5px 0 0',
  background: BLUE,
  color: '#fff',
  '& > div': { minWidth: 0 },
});

/**
 * The ellipsis needs all three: hidden overflow, no wrapping and textOverflow.
 */
const line = {
  overflow: 'hidden',
  lineHeight: 1.25,
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
} as const;

const Name = styled.h2({ ...line, margin: 0, fontSize: `${12 / 14}rem`, fontWeight: 500 });

const Title = styled.div({ ...line, fontSize: `${10 / 14}rem` });

const Body = styled.div({
  border: `3px solid ${BLUE}`,
  borderTop: 0,
  borderRadius: '0 0 5px 5px',
  background: '#fff',
});

const Actions = styled.footer({
  display: 'flex',
  flexWrap: 'wrap',
  borderTop: '2px solid #ebebeb',
  fontSize: '1rem',
  '& button': { flex: 1, minHeight: 44, padding: 8, color: '#2a6cb0', fontWeight: 500, textAlign: 'center' },
  '& button + button': { borderInlineStart: '1px solid #ebebeb' },
  '& button:hover': { background: 'rgba(0, 0, 0, 0.04)' },
});
