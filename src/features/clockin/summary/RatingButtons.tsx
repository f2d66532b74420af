/*
 * Offers three ways on from the summary: the sad face opens a further screen that asks for the
 * cause, the happy face sends a good rating at once, and skipping ends the flow without one.
 * Sending and ending both lie in useEndWithRating, which that further screen uses too.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import type { ClockInConfirmationProps } from '../confirmation/ClockInConfirmationFlow';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { ActionButton } from '../parts/ActionButton';
import { HappyFaceIcon, SadFaceIcon } from './faceIcons';
import { useEndWithRating } from './useEndWithRating';

/** Asks how the shift was. */
export function RatingButtons({ onDone }: Pick<ClockInConfirmationProps, 'onDone'>) {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  // While a rating is being sent, all three buttons are off. A second tap could otherwise send it
  // again, or end the flow before rate does so itself once the call settles.
  const { rate, end, isLoading } = useEndWithRating(onDone);
  return (
    <>
      {t('shift-summary-how-was-shift')}
      <Faces>
        <PlainButton
          aria-label={t('shift-summary-rate-bad-label')}
          disabled={isLoading}
          onClick={() => navigate(ClockInRoute.SummaryRateBad)}
        >
          <SadFaceIcon size={65} />
        </PlainButton>
        <PlainButton
          aria-label={t('shift-summary-rate-good-label')}
          disabled={isLoading}
          onClick={() => rate(true)}
        >
          <HappyFaceIcon size={65} />
        </PlainButton>
      </Faces>
      <ActionButton variant="text" disabled={isLoading} onClick={end}>
        {t('button-label-skip')}
      </ActionButton>
    </>
  );
}

const Faces = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  gap: 32,
  margin: '8px 0',
  color: theme.colors.primary,
}));
