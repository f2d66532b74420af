/*
 * Shows what a worker can draw, or a message about instant pay, with a button whose target depends
 * on the worker's state. `useWorkerBalance` gives nothing at first, which shows the spinner, and
 * then an object whose `worker` is missing if the data couldn't be had. The texts, the heading's
 * colour, the amount and the choice in `goOn` are derived from that one value. The button either
 * tells the host app through an integration event or opens a help link.
 */
import styled from '@emotion/styled';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { getPlatform } from '../../../core/platform/platform';
import { useIsConsole } from '../../../core/session/AppContext';
import { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import { RereruzIdaBannerKind } from '../../../core/vocabulary/RereruzIdaBannerKind';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import type { QellWorkerInfo } from '../../person/api/instantPayCalls';
import { INSTANT_PAY_HELP_URL_ELIGIBLE } from '../../person/shared/instantPayPartner';
import { useOpenLink } from '../context/useOpenLink';
import { useTellHost } from '../session/useTellHost';
import { BalanceAmount } from './BalanceAmount';
import { QellIcon } from './instantPayIcons';
import { useWorkerBalance } from './useWorkerBalance';

interface TPBalanceProps {
  /** The worker is done with the shifts of the day. */
  inShiftsDoneState?: boolean;
  /**
   * Goes only into the element ids; neither the texts nor the button's target depend on it.
   */
  isManager?: boolean;
}

const { redirectTo, goToRereruzIda } = INTEGRATION_EVENTS.rereruzIda;

/** What the worker can draw now, or what instant pay is. Its texts come from the server. */
export function TPBalance({ inShiftsDoneState, isManager }: TPBalanceProps) {
  const { t } = useTexts('ta');
  const isConsole = useIsConsole();
  const openLink = useOpenLink();
  const tellHost = useTellHost();
  const balance = useWorkerBalance();
  if (!balance) {
    return (
      <Loading>
        <SizedSpinner />
      </Loading>
    );
  }

  const { worker } = balance;
  const kind = inShiftsDoneState ? RereruzIdaBannerKind.ShiftDoneWidget : RereruzIdaBannerKind.Widget;
  // Both the list and its entries may be missing. If no message has the wanted kind, the empty
  // object leaves the three texts undefined, and the card renders without heading, body and button
  // instead of failing.
  const { header, body, buttonTitle } = worker
    ? (worker.qellMessaging?.find((message) => message?.messageType === kind) ?? {})
    : { header: t('tp.connection-error'), body: t('tp.contact-support'), buttonTitle: t('tp.get-help') };
  const hasProblem = !worker || isStopped(worker);
  const isActive = worker?.isWorkerEnrolled && worker.subscriptionStatus === EngagementStatus.Active;
  // An active worker whose balance is missing counts as having 0: no amount is shown, and the
  // button leads to the shift offers.
  const amount = worker?.workerBalance?.totalAvailableBalance ?? 0;
  const idPrefix = `${getPlatform()}_QELL_QELLWidget_${isManager ? 'Manager' : 'User'}`;

  // The order of the checks matters. An active worker with 12 passes the first check and goes to
  // instant pay, while one with -3 stops at the first and gets shift offers. A suspended, enrolled
  // worker falls through to the help center.
  function goOn() {
    if (isActive && amount <= 0) return tellHost(redirectTo, 'ShiftOffer');
    if (!hasProblem) return tellHost(goToRereruzIda);
    if (worker?.isWorkerEnrolled || !isConsole) return tellHost(redirectTo, 'HelpCenter');
    // Reached only in the console, either without a worker or with a stopped one who isn't
    // enrolled. `||` makes an empty URL fall back to the default as well.
    openLink(worker?.helpUrlForEligibleUsers || INSTANT_PAY_HELP_URL_ELIGIBLE);
  }
  return (
    <Card id={`${idPrefix}_EntireWidget`}>
      <Texts dir="auto">
        {header && <Heading hasProblem={hasProblem}>{header}</Heading>}
        {body && <span>{body}</span>}
        {isActive && amount > 0 && <BalanceAmount amount={amount} eyeId={`${idPrefix}_EyeButton`} />}
        {buttonTitle && <Pill onClick={goOn}>{buttonTitle}</Pill>}
      </Texts>
      <Brand>
        <QellIcon />
      </Brand>
    </Card>
  );
}

/**
 * Other statuses, including a missing one or an activation in progress, aren't a problem, so those
 * workers keep the normal colour and the way to instant pay.
 */
const isStopped = ({ subscriptionStatus }: QellWorkerInfo) =>
  subscriptionStatus === EngagementStatus.Suspended || subscriptionStatus === EngagementStatus.Terminated;

/** As high as the card that follows. */
const Loading = styled.div(({ theme }) => ({ ...theme.flexCenter, height: 120 }));

const Card = styled.section({
  display: 'flex',
  minHeight: 120,
  borderRadius: 8,
  overflow: 'hidden',
  background: '#fff',
});

/**
 * `minWidth: 0` lets this column become narrower than its longest word, and `overflowWrap` then
 * breaks that word, so long server texts don't push the brand out of the card.
 */
const Texts = styled.div(({ theme }) => ({
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  alignItems: 'start',
  justifyContent: 'center',
  gap: 2,
  minWidth: 0,
  padding: '6px 16px',
  color: theme.colors.textMain,
  fontSize: '0.8125rem',
  lineHeight: 1.3,
  overflowWrap: 'anywhere',
}));

const Heading = styled.strong<{ hasProblem: boolean }>(({ theme, hasProblem }) => ({
  color: hasProblem ? theme.colors.tvInput.error : theme.colors.tavrinColor,
  fontSize: '1rem',
  fontWeight: 500,
}));

/**
 * The pseudo-element reaches 6 pixels beyond the button above and below, which turns the minimum
 * height of 32 into 44 for taps. It needs `position: relative` on the button to be measured from
 * it.
 */
const Pill = styled(PlainButton)({
  minHeight: 32,
  marginBlockStart: 4,
  padding: '4px 16px',
  borderRadius: 16,
  background: 'linear-gradient(90deg, #242365, #4f5dba)',
  color: '#fff',
  fontSize: '0.8125rem',
  fontWeight: 500,
  // Room for a thumb, which a card of this height has only around the button.
  position: 'relative',
  '&::after': { content: '""', position: 'absolute', insetInline: 0, insetBlock: -6 },
});

const Brand = styled.div(({ theme }) => ({ ...theme.flexCenter, flex: '0 0 25%', background: '#eef0f7' }));
