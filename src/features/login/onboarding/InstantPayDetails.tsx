import { useTexts } from '../../../i18n/useTexts';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { useNamePartner } from '../instantPay/useNamePartner';
import { AuthLinkText } from '../layout/AuthLinkText';
import { AuthText } from '../layout/AuthText';
import { useCurrentSessionEmployment } from '../shared/onboarding/useCurrentSessionEmployment';
import { useOpenLink } from '../shared/useOpenLink';
import { FeatureStepsTimeline } from './FeatureStepsTimeline';

/** What it takes, and who is behind it. */
export function InstantPayDetails() {
  const { t } = useTexts('onboard');
  const namePartner = useNamePartner();
  const openLink = useOpenLink();
  const address = useCurrentSessionEmployment()?.qellWorkerApi?.app?.webSiteUrl;
  return (
    <>
      <FeatureStepsTimeline
        steps={[
          {
            title: t('featureInformation.RereruzIda.connect-bank.title'),
            description: t('featureInformation.RereruzIda.connect-bank.description'),
          },
          {
            title: t('featureInformation.RereruzIda.add-debit-card.title'),
            description: t('featureInformation.RereruzIda.add-debit-card.description'),
          },
        ]}
      />
      <AuthText as="p" medium>
        <AuthLinkText onClick={() => openLink(address)}>
          {namePartner(t('featureInformation.RereruzIda.powered-by-wagestream'))}
          <ChevronRightIcon size={14} />
        </AuthLinkText>
      </AuthText>
    </>
  );
}
