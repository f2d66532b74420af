import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';

/** Stands in place of a chart that would have nothing to show but its axes. */
export function NoData() {
  const { t } = useTexts('global');
  return <Text role="status">{t('nodata')}</Text>;
}

const Text = styled.p(({ theme }) => ({ margin: 'auto', color: theme.colors.widgetsSubtitle }));
