/*
 * Draws the translated summary label as a second-level heading in capitals of normal weight.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';

export function SummaryLabel() {
  const { t } = useTexts('clockIn');
  return <Overline>{t('label-shift-summary')}</Overline>;
}

const Overline = styled.h2({
  margin: '0 16px',
  fontSize: '1rem',
  fontWeight: 400,
  lineHeight: 2.66,
  textTransform: 'uppercase',
});
