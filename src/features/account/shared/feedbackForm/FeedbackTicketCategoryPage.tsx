/*
 * Offers the product areas as tiles and leads on from the chosen one. Most areas open the ticket
 * form and travel along in the route's state, where `CreateTicketPage` picks them up. Instant pay
 * has help of its own, so it bypasses the form.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../../i18n/useTexts';
import { buildElementId } from '../../../../ui/buildElementId';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { EnterpriseLogoHeader } from './EnterpriseLogoHeader';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';
import { INSTANT_PAY_AREA, productAreas } from './productAreas';
import { useInstantPayHelp } from './useInstantPayHelp';

/** Asks with what people need help. */
export function FeedbackTicketCategoryPage() {
  const { t } = useTexts('feedbackForm');
  const navigate = useNavigate();
  // Decides two things about the instant pay tile: `isOffered` whether it is drawn, and `openHelp`
  // what a click does.
  const instantPay = useInstantPayHelp();
  // The area goes into the state and not the path. An area renamed here but not in
  // `CreateTicketPage` would reach the form as an empty text.
  const open = (productArea: string) =>
    productArea === INSTANT_PAY_AREA
      ? instantPay.openHelp()
      : navigate(FeedbackFormRoutes.CreateTicket, { state: { productArea } });
  return (
    <>
      <EnterpriseLogoHeader />
      <Heading>{t('how-can-we-help')}</Heading>
      <Tiles>
        {productAreas
          .filter(({ value }) => value !== INSTANT_PAY_AREA || instantPay.isOffered)
          .map(({ textKey, value, elementId, picture }) => (
            <ProductAreaTile
              key={elementId}
              id={buildElementId('FeedbackForm', elementId)}
              onClick={() => open(value)}
            >
              {picture}
              {t(textKey)}
            </ProductAreaTile>
          ))}
      </Tiles>
    </>
  );
}

const Heading = styled.h1(({ theme }) => ({
  margin: '0 0 24px',
  color: theme.colors.title,
  fontSize: '1.125rem',
  textAlign: 'center',
}));

/** Two a row, or one where a word needs the room. The last of an odd number stays as wide as the others. */
const Tiles = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 16,
  '&::after': { content: '""', flex: '1 1 40%' },
});

/**
 * With a basis of 40%, two tiles fit in a row and grow to fill it, while three would need 120% and
 * wrap. A long word can push a tile beyond its basis, up to the full width.
 */
const ProductAreaTile = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 12,
  flex: '1 1 40%',
  maxWidth: '100%',
  minHeight: 150,
  padding: 12,
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: 6,
  background: '#fff',
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.3,
  overflowWrap: 'break-word',
  textAlign: 'center',
  svg: { color: theme.colors.tavrinCtaColor },
}));
