/*
 * Looks up the translated title and description for a feature name. The texts are put together
 * anew on each render, so they follow the current translation function.
 */
import { useTexts } from '../../../i18n/useTexts';

/** What a feature is, in a sentence. One that we don't know counts as scheduling. */
export function useFeatureTexts(feature: string) {
  const { t } = useTexts('onboard');
  // Schedule has no entry in the map below and gets its texts from here, as does a name that is
  // unknown.
  const scheduling = {
    title: t('featureInformation.Scheduling.title'),
    description: t('featureInformation.Scheduling.sub-description'),
  };
  // Keys are feature names, which can differ from the text keys: NotificationPreferences reads the
  // Notifications texts.
  const texts = new Map([
    [
      'TimeAttendance',
      {
        title: t('featureInformation.TimeAttendance.title'),
        description: t('featureInformation.TimeAttendance.description'),
      },
    ],
    [
      'RereruzIda',
      {
        title: t('featureInformation.RereruzIda.title'),
        description: t('featureInformation.RereruzIda.description'),
      },
    ],
    [
      'NotificationPreferences',
      {
        title: t('featureInformation.Notifications.title'),
        description: t('featureInformation.Notifications.description'),
      },
    ],
    [
      'Communication',
      {
        title: t('featureInformation.Communication.title'),
        description: t('featureInformation.Communication.description'),
      },
    ],
  ]);
  return texts.get(feature) ?? scheduling;
}
