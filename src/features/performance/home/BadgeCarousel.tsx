/*
 * Shows badges one at a time in a strip that scrolls sideways, with the slide position coming from
 * useSlides and optional dots mirroring it. The presence of totalScore selects between two looks:
 * without it each badge is a plain icon, with it a progress ring and, where the badge has a
 * threshold, the points figure below. The strip and its slides depend on each other's CSS, since
 * scroll snapping needs the container and the children to agree.
 */
import styled from '@emotion/styled';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { BadgeIcon } from '../../../ui/icons/BadgeIcon';
import { BadgeProgressRing } from '../../../ui/labels/BadgeProgressRing';
import { StepDots } from '../../../ui/navigation/StepDots';
import { useSlides } from '../../../ui/navigation/useSlides';
import { formatMissingPoints } from '../badges/formatMissingPoints';
import { getBadgeDisplayName, type WorkerBadge } from '../shared/badges';

interface BadgeCarouselProps {
  badges: WorkerBadge[];
  label: string;
  /** The worker's points, for badges that are still to be earned. */
  totalScore?: number;
  showStepperDots?: boolean;
}

/**
 * Passed to useSlides in milliseconds, so 7000 is seven seconds.
 */
const SHOWN_MS = 7000;

/**
 * The tests compare totalScore with undefined because 0 is a real score: a worker without points
 * must still get rings. A badge whose scoreNeeded is 0 or absent gets no points figure. Dots need
 * more than one badge, as a single slide has no position to show.
 */
export function BadgeCarousel({ badges, label, totalScore, showStepperDots }: BadgeCarouselProps) {
  const { index, stripProps } = useSlides(badges.length, SHOWN_MS);
  return (
    <div>
      <Strip {...stripProps}>
        <ListItems
          items={badges}
          keyOf={({ badgeName, name, iconName }) => badgeName ?? name ?? iconName ?? undefined}
        >
          {(badge) => (
            <Slide>
              {totalScore === undefined ? (
                <BadgeIcon unicode={badge.unicode} color={badge.hexColorCode ?? undefined} size={56} />
              ) : (
                <BadgeProgressRing
                  unicode={badge.unicode}
                  currentScore={totalScore}
                  scoreNeeded={badge.scoreNeeded}
                  circleSize={56}
                  badgeSize={44}
                  bgColor="#ebeae8"
                />
              )}
              {label}
              <b>{getBadgeDisplayName(badge)}</b>
              {totalScore !== undefined && badge.scoreNeeded ? (
                <MissingPoints scoreNeeded={badge.scoreNeeded} totalScore={totalScore} />
              ) : null}
            </Slide>
          )}
        </ListItems>
      </Strip>
      {showStepperDots && badges.length > 1 && (
        <Dots>
          <StepDots steps={badges.length} activeStep={index} />
        </Dots>
      )}
    </div>
  );
}

/**
 * The label is set on a span with the image role, so assistive technology reads the explanation
 * instead of the bare figures. The fixed left-to-right direction keeps the missing points before
 * the slash in right-to-left languages too.
 */
function MissingPoints({ scoreNeeded, totalScore }: { scoreNeeded: number; totalScore: number }) {
  const { t } = useTexts('em');
  const missing = formatMissingPoints(scoreNeeded, totalScore);
  const neededScore = formatLimitPrecision(scoreNeeded);
  const explanation = t('score-required', { neededScore, currentScore: missing });
  return (
    <span role="img" aria-label={explanation} title={explanation} dir="ltr">
      {missing} /{neededScore}
    </span>
  );
}

const Strip = styled.div({
  display: 'flex',
  overflowX: 'auto',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
  userSelect: 'none',
});

/**
 * A basis of 100% without growing or shrinking puts exactly one badge in view, and the snap stop
 * keeps a fast swipe from passing over slides.
 */
const Slide = styled.div({
  flex: '0 0 100%',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 4,
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
  overflowWrap: 'anywhere',
});

const Dots = styled.div(({ theme }) => ({ ...theme.flexCenter, marginTop: 8 }));
