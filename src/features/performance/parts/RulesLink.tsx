import { useTexts } from '../../../i18n/useTexts';
import { EprRoute } from '../root/EprRoute';
import { CentredLink } from './cards';

/** Leads to what points are given for. */
export function RulesLink() {
  const { t } = useTexts('em');
  return <CentredLink to={EprRoute.Rules}>{t('rules')}</CentredLink>;
}
