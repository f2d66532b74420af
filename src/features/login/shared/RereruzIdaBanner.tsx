/*
 * Draws a banner button from the worker record that the server sends. The record first decides
 * whether anything is shown, then supplies the heading and body that match the place where the
 * banner stands. A click goes to the host as an event, by way of `useTellHost`, which drops it
 * once the visit is over.
 */
import styled from '@emotion/styled';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useQuietAnswer } from '../../../core/rest/useQuietAnswer';
import { EngagementStatus } from '../../../core/vocabulary/EngagementStatus';
import { RereruzIdaBannerKind } from '../../../core/vocabulary/RereruzIdaBannerKind';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { getQellWorkerInfo, type QellWorkerInfo } from '../../person/api/instantPayCalls';
import { ArrowCircleIcon, QellIcon } from '../instantPay/instantPayIcons';
import { useTellHost } from '../session/useTellHost';

/** Invites a worker to instant pay who may enrol and hasn't. Anybody else sees nothing. */
export function RereruzIdaBanner({ onTimeSheet }: { onTimeSheet?: boolean }) {
  const { t } = useTexts('op');
  const tellHost = useTellHost();
  const worker = useQuietAnswer(getQellWorkerInfo);

  // Also covers the time before an answer has come. The hooks stay above this return, since React
  // needs them in the same order on each render.
  if (!worker || !canEnrol(worker)) return null;
  const kind = onTimeSheet ? RereruzIdaBannerKind.TimeSheetBanner : RereruzIdaBannerKind.OfferBanner;
  // Tolerates a missing list, empty entries and a list without this kind: `header` and `body` are
  // then undefined.
  const { header, body } = worker.qellMessaging?.find((one) => one?.messageType === kind) ?? {};
  return (
    <Bar
      // The icon alone tells nothing to somebody who can't see it.
      aria-label={header || body ? undefined : t('qell.instant-pay')}
      onClick={() => tellHost(INTEGRATION_EVENTS.rereruzIda.goToRereruzIda)}
    >
      <Brand>
        <QellIcon />
      </Brand>
      <Texts dir="auto">
        {header && <Heading>{header}</Heading>}
        {body && <span>{body}</span>}
      </Texts>
      <Arrow />
    </Bar>
  );
}

/**
 * An eligible worker without a status sees the banner, and so does one whose activation is in
 * progress; another status hides it.
 */
const canEnrol = ({ isWorkerEligible, subscriptionStatus }: QellWorkerInfo) =>
  isWorkerEligible && (!subscriptionStatus || subscriptionStatus === EngagementStatus.ActivationInProgress);

const Bar = styled(PlainButton)({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  minHeight: 64,
  borderRadius: 8,
  background: '#fff',
  boxShadow: '0 2px 12px rgba(36, 35, 101, 0.15)',
  fontSize: '0.875rem',
  textAlign: 'start',
  '&:focus-visible': { outlineOffset: -4 },
});

/**
 * Rounds its own start corners to match the bar's 8 pixels, because the bar doesn't clip its
 * content.
 */
const Brand = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  alignSelf: 'stretch',
  flexShrink: 0,
  width: 64,
  borderStartStartRadius: 8,
  borderEndStartRadius: 8,
  background: '#eceefa',
}));

/**
 * Takes the free width, which keeps the arrow at the far end even without words.
 */
const Texts = styled.span({ flex: 1, display: 'grid', paddingBlock: 6 });

const Heading = styled.strong({ fontSize: '1rem', fontWeight: 500 });

/**
 * The logical margin changes sides by itself in right-to-left pages, but the drawing has to be
 * turned.
 */
const Arrow = styled(ArrowCircleIcon)({
  flexShrink: 0,
  marginInlineEnd: 12,
  '[dir="rtl"] &': { transform: 'rotate(180deg)' },
});
