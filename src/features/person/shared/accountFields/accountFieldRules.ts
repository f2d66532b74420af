import { useTexts } from '../../../../i18n/useTexts';
import { EMOJI_REGEX } from '../../../../ui/text/emoji';

/** At least 8 characters, among them a capital letter, a small one and a digit, as the server demands it. */
export const isValidPassword = (text = '') => /^(?=.*[A-Z])(?=.*[a-z])(?=.*\d).{8,}$/.test(text);

/** Whether the text has the form of an e-mail address. */
export const isValidEmail = (text = '') =>
  /^[^\s@,;:<>()[\]"\\]+@(?:[\p{L}\p{N}-]+\.)+[\p{L}\p{N}-]{2,}$/u.test(text);

export const isValidEmailTrimmed = (text = '') => isValidEmail(text.trim());

/**
 * For forms that check while somebody types: `useUnmountAwareForm({ mode: 'onChange', delayError: TYPING_PAUSE_MS })`
 * finds fault with an address only once the typing has paused. The rules themselves answer at once, so a submit never
 * waits for them.
 */
export const TYPING_PAUSE_MS = 500;

/** The rules of a first or last name. */
export function useNameFieldRules() {
  const { t } = useTexts('onboard');
  const required = t('account-creation.field-required');
  return {
    required,
    validate(name = '') {
      if (!name.trim()) return required;
      return !EMOJI_REGEX.test(name) || t('account-creation.emojis-are-not-allowed');
    },
  };
}

/** The rules of an e-mail address. Blanks around it are left for the form to trim. */
export function useEmailFieldRules() {
  const { t } = useTexts(['onboard', 'profile']);
  const required = t('profile:profileManagement.email-is-required');
  return {
    required,
    validate(email = '') {
      if (!email.trim()) return required;
      return isValidEmailTrimmed(email) || t('account-creation.incorrect-email');
    },
  };
}

/** The label for a part of a country: a state in the US, a province in Canada. */
export function useStateFieldLabel() {
  const { t } = useTexts('profile');
  return (countryCode?: string) => {
    if (countryCode === 'CA') return t('profileManagement.province');
    if (countryCode === 'GB') return t('profileManagement.country');
    return t('profileManagement.state');
  };
}
