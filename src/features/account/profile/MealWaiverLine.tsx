/*
 * Draws one line that answers yes or no to whether the person's meal break is waived.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { useExternalEmployeeMealWaived } from './useExternalEmployeeMealWaived';

export function MealWaiverLine() {
  const { t } = useTexts(['profile', 'global']);
  const isMealWaived = useExternalEmployeeMealWaived();
  // Undefined means that the answer is not known; false is an answer and draws "no".
  if (isMealWaived === undefined) return null;
  const value = isMealWaived ? t('global:yes') : t('global:no');
  return <Line>{t('profileManagement.meal-break-waived', { value })}</Line>;
}

const Line = styled.p({ margin: 0, fontSize: '0.875rem' });
