/*
 * Renders the explanation of the scheduling feature: one introductory paragraph, then a timeline
 * with three steps. The component keeps no state and takes no props, so what it shows depends on
 * the texts of the 'onboard' namespace alone. FeatureStepsTimeline receives the steps in array
 * order, so moving an entry changes the order the worker reads.
 */
import { useTexts } from '../../../i18n/useTexts';
import { AuthText } from '../../person/shared/AuthText';
import { FeatureStepsTimeline } from './FeatureStepsTimeline';

export function SchedulingSteps() {
  const { t } = useTexts('onboard');
  return (
    <>
      <AuthText as="p" medium textAlign="start">
        {t('featureInformation.Scheduling.description')}
      </AuthText>
      <FeatureStepsTimeline
        steps={[
          {
            title: t('featureInformation.Scheduling.set-your-work-preferences.title'),
            description: t('featureInformation.Scheduling.set-your-work-preferences.description'),
          },
          {
            title: t('featureInformation.Scheduling.define-your-availability.title'),
            description: t('featureInformation.Scheduling.define-your-availability.description'),
          },
          {
            title: t('featureInformation.Scheduling.adjust-home-location-settings.title'),
            description: t('featureInformation.Scheduling.adjust-home-location-settings.description'),
          },
        ]}
      />
    </>
  );
}
