import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';

/** What badges stand in where there is little room, and what their tooltips hold. */
export const BadgeRow = styled.div({ display: 'flex', alignItems: 'center' });

/** "+3": the badges that found no room. */
export const MoreBadgesCounter = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  width: 26,
  height: 26,
  borderRadius: '50%',
  background: theme.colors.moreBadgesBg,
  color: '#fff',
  fontSize: '0.75rem',
}));

/** Three badges a line. */
export const BadgeGrid = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  width: 90,
  '& > *': { marginBottom: 5 },
  '& > :nth-last-of-type(-n + 3)': { marginBottom: 0 },
});

export const BadgeTooltipContent = styled.div({ minWidth: 80 });

export const BadgeTooltipTitle = styled.h5(({ theme }) => ({
  margin: 0,
  color: theme.colors.tvTooltip.title,
  fontSize: '0.875rem',
}));

export const BadgeTooltipDescription = styled.p(({ theme }) => ({
  margin: '5px 0 0',
  color: theme.colors.tvTooltip.description,
  fontSize: '0.875rem',
  lineHeight: 1.57,
}));

/** When the badge ends. */
export const BadgeTooltipHint = styled.p(({ theme }) => ({
  margin: '5px 0 0',
  color: theme.colors.tvTooltip.hint,
  fontSize: `${11 / 16}rem`,
}));
