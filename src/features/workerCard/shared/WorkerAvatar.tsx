/*
 * Draws an avatar and, where the host has cards on, wraps it in a button that opens the card of
 * its worker. The open state lives here; the card is mounted while there is a worker and the state
 * is true, and gets a close that sets it back. Its code loads on the first opening. The button's
 * ref goes along as the card's anchor, and the very same avatar element is drawn a second time on
 * the card.
 */
import styled from '@emotion/styled';
import { type ComponentProps, useRef, useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { OnDemand } from '../../../ui/OnDemand';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { type WorkRoleLook, workRoleColor } from '../../../ui/schedule/workRoleColor';
import { touchArea } from '../../../ui/theme/touchArea';
import type { CardWorker } from '../api/employeeCardApi';
import type { CardOptions } from './CardOptions';

/** Minors have a ring in the colour of their age. */
const RINGS: Record<string, string> = {
  UnderFourteen: '#b0bf1a',
  UnderSixteen: '#f6a609',
  SixteenAndSeventeen: '#fb4e4e',
};

/** What stands for a shift without a worker. The pictures lie beside the host page. */
const PRESETS = {
  unassignedShift: 'img/tavrin/unassignedShiftImage.svg',
  autoAssignShift: 'img/tavrin/openShiftImageAutoAssign.svg',
  openShift: 'img/tavrin/openShiftImage.svg',
};

interface WorkerAvatarProps
  extends CardOptions,
    Omit<ComponentProps<typeof InitialsAvatar>, 'src' | 'size' | 'role'> {
  /**
   * Without one, the preset picture stands in, the availability is dropped and a tap runs the
   * fallback.
   */
  worker?: CardWorker | null;
  /** Pixels. */
  size: number;
  /**
   * Ignored as soon as there is a worker.
   */
  preset?: keyof typeof PRESETS;
  /** Colours the avatar. */
  role?: WorkRoleLook;
  /** Runs on a tap where there is no worker. */
  noWorkerFallback?: () => void;
  /** The shift is paid at once. */
  isPayNowOpenDraftShift?: boolean;
}

/** Somebody's face. Where the host has cards on, a tap on it tells who that is. */
export function WorkerAvatar({
  worker,
  size,
  preset,
  role,
  availability,
  noWorkerFallback,
  isPayNowOpenDraftShift,
  actions,
  productArea,
  startOfWeek,
  dayOfTheWeek,
  hideOnScroll,
  openLeft,
  ...props
}: WorkerAvatarProps) {
  const { isEmployeeCardEnabled } = useAppState();
  const button = useRef<HTMLButtonElement>(null);
  // A failed load of the card sets this back to false, so the next tap can try again.
  const [isOpen, setIsOpen] = useState(false);
  // No worker, or an age group that isn't listed, gives undefined and so no ring. The ring is a
  // shadow, which takes no room in the layout.
  const ring = RINGS[worker?.ageGroup ?? ''];
  const avatar = (
    <InitialsAvatar
      {...props}
      src={worker ?? (preset && PRESETS[preset])}
      size={size}
      availability={worker && availability}
      bgColor={role && workRoleColor(role)}
      style={{ boxShadow: ring && `0 0 0 3px ${ring}` }}
    />
  );
  // Has to come after the hooks, whose number must not change between renders. Without cards there
  // is no button, so neither the fallback nor the pay mark takes part.
  if (!isEmployeeCardEnabled) return avatar;
  // These options are taken out of the props by name, so they reach the card and don't end up on
  // InitialsAvatar with the rest.
  const card = { actions, productArea, startOfWeek, dayOfTheWeek, hideOnScroll, openLeft };
  return (
    <>
      <Face
        ref={button}
        aria-haspopup={worker ? 'dialog' : undefined}
        aria-expanded={worker ? isOpen : undefined}
        onClick={() => (worker ? setIsOpen(true) : noWorkerFallback?.())}
      >
        {avatar}
        {isPayNowOpenDraftShift && <PayNowMark aria-hidden>$</PayNowMark>}
      </Face>
      {worker && isOpen && (
        <OnDemand load={loadCard} onFailure={() => setIsOpen(false)}>
          {(EmployeeCardPopover) => (
            <EmployeeCardPopover
              {...card}
              worker={worker}
              size={size}
              avatar={avatar}
              findFace={() => button.current}
              close={() => setIsOpen(false)}
            />
          )}
        </OnDemand>
      )}
    </>
  );
}

/**
 * The dynamic import keeps the popover out of the code that every avatar needs. Standing outside
 * the component, it is the same function on each render.
 */
const loadCard = async () => (await import('../card/EmployeeCardPopover')).EmployeeCardPopover;

const Face = styled(PlainButton)({
  ...touchArea,
  display: 'inline-flex',
  flexShrink: 0,
  borderRadius: '50%',
});

/**
 * Hangs 4 pixels over the lower corner at the end of the line, which is the left one in
 * right-to-left languages.
 */
const PayNowMark = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  insetInlineEnd: -4,
  bottom: -4,
  width: 16,
  height: 16,
  borderRadius: '50%',
  background: theme.colors.success,
  color: '#fff',
  fontSize: 11,
  fontWeight: 700,
}));
