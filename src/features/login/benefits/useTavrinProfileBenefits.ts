/*
 * Builds the list of slides that the benefit pages share, with texts in the current language and
 * bundled pictures. Both variants have the same four entries in the same order.
 */
import { useTexts } from '../../../i18n/useTexts';
import messagesPicture from '../pictures/messages.svg';
import phonePicture from '../pictures/phone.svg';
import profilePicture from '../pictures/profile.svg';
import schedulePicture from '../pictures/schedule.svg';
import timePicture from '../pictures/time.svg';

/** What a personal profile is good for, one slide each. The first one differs for people who have declined the terms. */
export function useTavrinProfileBenefits(isTosDeclined = false) {
  const { t } = useTexts(['onboard', 'global']);
  // A new array at each call, so it is no use as a dependency of an effect; the pages hand only
  // its length to `useSlides`. Titles must stay distinct in every language, because
  // `BenefitSlides` uses them as keys.
  return [
    {
      title: t('global:welcome-to-tavrin'),
      text: t('match-maker-for-you-and-schedules'),
      imgUrl: isTosDeclined ? profilePicture : phonePicture,
    },
    {
      title: t('tavrin-profile-enables.schedule-title'),
      text: t('tavrin-profile-enables.schedule-text'),
      imgUrl: schedulePicture,
    },
    {
      title: t('tavrin-profile-enables.time-title'),
      text: t('tavrin-profile-enables.time-text'),
      imgUrl: timePicture,
    },
    {
      title: t('tavrin-profile-enables.communication-title'),
      text: t('tavrin-profile-enables.communication-text'),
      imgUrl: messagesPicture,
    },
  ];
}
