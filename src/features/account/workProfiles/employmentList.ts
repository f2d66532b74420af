import styled from '@emotion/styled';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { profileBackground } from '../../person/shared/profileBackground';

/** The page around a person's employments. */
export const EmploymentsPage = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  height: ['100vh', '100dvh'],
  [`@media ${theme.themeDevices.sm}`]: { height: 'auto' },
}));

export const EmploymentsLoaderBox = styled.div(({ theme }) => ({ ...theme.flexCenter, minHeight: '60vh' }));

/** Rows on a phone, two columns of cards on wide screens. */
export const EmploymentList = styled.div(({ theme }) => ({
  flex: 1,
  width: '100%',
  overflowY: 'auto',
  [`@media ${theme.themeDevices.sm}`]: {
    display: 'grid',
    gridTemplateColumns: '1fr 1fr',
    alignContent: 'start',
    gap: theme.profileManagement.gridGap,
    padding: theme.profileManagement.gridGap,
    background: theme.profileManagement.background,
  },
}));

const Card = styled(PlainButton)({
  display: 'flex',
  alignItems: 'center',
  gap: 16,
  width: '100%',
  padding: 16,
  textAlign: 'start',
  // The list cuts off an outline that lies outside the card.
  '&:focus-visible': { outlineOffset: -4 },
});

export const EmploymentCard = styled(Card, { shouldForwardProp: (name) => name !== 'isSelected' })<{
  isSelected?: boolean;
}>(({ theme, isSelected }) => ({
  borderBlockEnd: `1px solid ${theme.colors.divider}`,
  background: isSelected ? '#f1effb' : '#fff',
  [`@media ${theme.themeDevices.sm}`]: {
    minHeight: 90,
    border: 0,
    borderRadius: theme.profileManagement.section.borderRadius,
    boxShadow: theme.profileManagement.section.boxShadow,
  },
}));

/** The last card. On a phone `AddEmploymentButton` takes its place. */
export const AddEmploymentCard = styled(Card)(({ theme }) => ({
  display: 'none',
  [`@media ${theme.themeDevices.sm}`]: {
    display: 'flex',
    justifyContent: 'center',
    minHeight: 90,
    border: `1px solid ${theme.colors.itemBorder}`,
    borderRadius: theme.profileManagement.section.borderRadius,
  },
}));

export const AddEmploymentButton = styled(ClassicBigButton)(({ theme }) => ({
  flexShrink: 0,
  marginBlock: 16,
  [`@media ${theme.themeDevices.sm}`]: { display: 'none' },
}));

/** Holds the name and the status of an employment. */
export const EmploymentText = styled.span(({ theme }) => ({
  display: 'flex',
  flex: 1,
  // With large letters the status goes below the name.
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  minWidth: 0,
  [`@media ${theme.themeDevices.sm}`]: { flexFlow: 'column', alignItems: 'start' },
}));

export const EmploymentName = styled.span(({ theme }) => ({
  // As wide as its longest word at least, so that the status makes way.
  flex: '1 1 11ch',
  maxWidth: '100%',
  color: theme.colors.title,
  fontSize: '1rem',
  fontWeight: 500,
  lineHeight: 1.3,
  overflowWrap: 'break-word',
  [`@media ${theme.themeDevices.sm}`]: { flex: 'none', fontSize: '1.125rem' },
}));

export const EmploymentStatus = styled.span(({ theme }) => ({
  maxWidth: '19ch',
  marginInlineStart: 'auto',
  color: theme.colors.historyRecordDescription,
  fontSize: '0.75rem',
  lineHeight: 1.3,
  textAlign: 'end',
  [`@media ${theme.themeDevices.sm}`]: { maxWidth: 'none', marginInlineStart: 0, textAlign: 'start' },
}));

/** What a person without employments sees. */
export const NoEmploymentsBanner = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flex: 1,
  flexDirection: 'column',
  gap: 16,
  width: '100%',
  padding: 24,
  background: profileBackground,
}));
