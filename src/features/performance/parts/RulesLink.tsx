import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { EprRoute } from '../root/EprRoute';
import { ScreenLink } from './cards';

/** Leads to what points are given for. */
export function RulesLink() {
  const { t } = useTexts('em');
  return <Centred to={EprRoute.Rules}>{t('rules')}</Centred>;
}

const Centred = styled(ScreenLink)({ justifySelf: 'center', padding: '0 16px' });
