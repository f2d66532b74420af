/*
 * Shows a worker's badges as a row of icons, each with a tooltip that explains it. The field's
 * value is parsed into a list, and its first few badges make the row. If there are more, a counter
 * follows, whose tooltip holds the whole list. Row and tooltip draw their icons through the same
 * `WorkerBadges`.
 */
import styled from '@emotion/styled';
import { readRecords } from '../../../core/rest/readRecords';
import { useTexts } from '../../../i18n/useTexts';
import { BadgeIcon } from '../../../ui/icons/BadgeIcon';
import { Tooltip } from '../../../ui/labels/Tooltip';
import {
  BadgeGrid,
  BadgeRow,
  BadgeTooltipContent,
  BadgeTooltipDescription,
  BadgeTooltipHint,
  BadgeTooltipTitle,
  MoreBadgesCounter,
} from '../../performance/shared/badgeParts';
import { getBadgeDescription, getBadgeDisplayName, type WorkerBadge } from '../../performance/shared/badges';
import { useBadgeExpiration } from '../../performance/shared/useBadgeExpiration';
import type { FieldValueProps } from './EmployeeCardFieldRow';
import { parseValue } from './parseValue';

/**
 * The most icons in the row; the counter comes on top of these.
 */
const MOST_SHOWN = 4;

/** The badges that somebody has. Those that find no room stand behind a counter. */
export function BadgeFieldValue({ field }: FieldValueProps) {
  const { t } = useTexts('schedule');
  const value = parseValue<WorkerBadge[]>(field.value);
  // Valid JSON needn't be a list. Anything else counts as no badges and ends in the text below.
  const badges = readRecords(Array.isArray(value) ? value : []);
  if (!badges.length) return <Nothing>{t('no-badges')}</Nothing>;
  // Six badges give 2 and the counter "+2". Four give 0 and three give -1, and neither shows a
  // counter.
  const hiddenCount = badges.length - MOST_SHOWN;
  // Holds the badges of the row as well, not just those that found no room.
  const all = (
    <BadgeGrid>
      <WorkerBadges badges={badges} />
    </BadgeGrid>
  );
  return (
    <BadgeRow>
      <WorkerBadges badges={badges.slice(0, MOST_SHOWN)} />
      {hiddenCount > 0 && (
        <Tooltip
          plain
          placement="right"
          content={all}
          target={<MoreBadgesCounter>+{hiddenCount}</MoreBadgesCounter>}
        />
      )}
    </BadgeRow>
  );
}

/**
 * Badges are keyed by their raw name, or by the display name where that is null or absent, so
 * names should differ within a list.
 */
function WorkerBadges({ badges }: { badges: WorkerBadge[] }) {
  return badges.map((badge) => (
    <WorkerBadgeIcon key={badge.name ?? getBadgeDisplayName(badge)} badge={badge} />
  ));
}

/**
 * The name serves as the tooltip's title and as the icon's label for screen readers. Description
 * and expiry take up a line only when there is text for them.
 */
function WorkerBadgeIcon({ badge }: { badge: WorkerBadge }) {
  const { getBadgeExpirationLabel } = useBadgeExpiration();
  // `||` also passes over an empty display name, which `??` would keep.
  const name = getBadgeDisplayName(badge) || badge.name;
  const description = getBadgeDescription(badge);
  const expiration = getBadgeExpirationLabel(badge);
  return (
    <Tooltip
      content={
        <BadgeTooltipContent>
          <BadgeTooltipTitle>{name}</BadgeTooltipTitle>
          {description && <BadgeTooltipDescription>{description}</BadgeTooltipDescription>}
          {expiration && <BadgeTooltipHint>{expiration}</BadgeTooltipHint>}
        </BadgeTooltipContent>
      }
      target={
        <Sign role="img" aria-label={name ?? undefined}>
          <BadgeIcon unicode={badge.unicode} color={badge.hexColorCode ?? undefined} size={22} />
        </Sign>
      }
    />
  );
}

const Sign = styled.span({ display: 'inline-flex', padding: 4 });

const Nothing = styled.span({ color: '#6b6b6b', fontSize: `${10 / 14}rem` });
