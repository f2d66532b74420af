/*
 * Shows the two steps to instant pay through `FeatureStepsTimeline`, and below them a link to the
 * partner's site. The link's text passes through `namePartner` after translation, and its address
 * comes from the current employment.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import { useOpenLink } from '../context/useOpenLink';
import { useNamePartner } from '../instantPay/useNamePartner';
import { FeatureStepsTimeline } from './FeatureStepsTimeline';

/** The steps to instant pay, and the partner behind it. */
export function InstantPayDetails() {
  // `FeatureStepsTimeline` uses the titles as keys, so the two must differ in each language.
  const { t } = useTexts('onboard');
  const namePartner = useNamePartner();
  const openLink = useOpenLink();
  // Any part of this chain may be absent, which leaves the address `undefined`. The link is drawn
  // all the same and passes on what it has.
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
