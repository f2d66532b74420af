/*
 * Shows a card about instant pay and two buttons below it. It keeps no state and takes no step
 * itself: each button calls the function that the parent gave for it, and the parent decides what
 * leaving the page involves.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { QellIcon } from '../instantPay/instantPayIcons';

/** Ends the onboarding with a choice: instant pay first, or on to the product. */
export function InstantPayOffer({
  signUp,
  goToDashboard,
}: {
  /**
   * Called on a press of the outlined button.
   */
  signUp: () => void;
  /**
   * Called on a press of the filled button, the one that stands out.
   */
  goToDashboard: () => void;
}) {
  const { t } = useTexts('onboard');
  return (
    <>
      <Card>
        <Holder>
          <QellIcon size={32} />
        </Holder>
        <span>
          <b>{t('onboarding-done.qell-available')}</b>
          <br />
          <small>{t('onboarding-done.qell-available-desc')}</small>
        </span>
      </Card>
      <Choice>
        <ChoiceButton id="onboard-success-sign-up-button" data-testid="signUp-for-QELL" onClick={signUp}>
          {t('onboarding-done.sign-up-for-qell')}
        </ChoiceButton>
        <ChoiceButton
          isFilled
          id="onboard-success-go-to-dashboard-button"
          data-testid="continue"
          onClick={goToDashboard}
        >
          {t('onboarding-done.go-to-dashboard')}
        </ChoiceButton>
      </Choice>
    </>
  );
}

/**
 * Border, filling and lettering of the buttons share this colour, so the two stay exact opposites.
 */
const INDIGO = '#242365';

const Card = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  padding: 12,
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 8,
  background: '#f5f4fd',
  boxShadow: '0 2px 8px rgba(36, 35, 101, 0.08)',
  color: theme.colors.title,
  fontSize: '0.8125rem',
  lineHeight: 1.5,
  b: { fontWeight: 500 },
  small: { fontSize: '0.75rem' },
}));

/**
 * As a flex box the span wraps closely around the icon, without the extra space that a line of
 * text would leave below it.
 */
const Holder = styled.span({ display: 'flex', padding: 6, borderRadius: 8, background: '#fff' });

/** In large letters they stand below each other. */
const Choice = styled.div({ display: 'flex', flexWrap: 'wrap', gap: 16, width: '100%', marginBlockStart: 8 });

/**
 * `isFilled` swaps the two colours: white on indigo with it, indigo on white without. A radius of
 * 22 is half the least height of 44, which makes the ends round. `flex: 1` shares the width evenly
 * while both fit on one line.
 */
const ChoiceButton = styled(PlainButton)<{ isFilled?: boolean }>(({ isFilled }) => ({
  flex: 1,
  minHeight: 44,
  padding: '8px 12px',
  border: `1px solid ${INDIGO}`,
  borderRadius: 22,
  background: isFilled ? INDIGO : '#fff',
  color: isFilled ? '#fff' : INDIGO,
  fontSize: '0.875rem',
  fontWeight: 500,
}));
