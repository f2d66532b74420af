/*
 * Turns a count of minutes into hours and minutes in the user's language, and leaves out a part
 * that is zero.
 */
import { useTexts } from '../../../i18n/useTexts';

/** Minutes in words: "1 hour 30 minutes". */
export function useDurationText() {
  const { t } = useTexts('localeSpec');
  return (minutes: number) => {
    const hours = Math.floor(minutes / 60);
    const rest = minutes % 60;
    const hoursWord = hours === 1 ? t('durationLabelsStandard.h') : t('durationLabelsStandard.hh');
    const minutesWord = rest === 1 ? t('durationLabelsStandard.m') : t('durationLabelsStandard.mm');
    // 90 gives both parts and 120 only the hours. 0 still gives the minutes, so that the text
    // isn't empty.
    const parts = [hours && `${hours} ${hoursWord}`, (rest || !hours) && `${rest} ${minutesWord}`];
    return parts.filter(Boolean).join(' ');
  };
}
