/*
 * Chooses a title and paragraphs for one contact from four cases, tested in order: the employer
 * keeps the profile, nothing is entered, the contact is verified, or it still awaits confirmation.
 * Each case relies on the earlier ones having returned.
 */
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { ContactItem } from './useContactItems';

interface ContactTexts {
  title: string;
  texts: string[];
}

/** How to add, confirm or change an address or a number, and what that changes elsewhere. */
export function useContactTexts({ type, value, verified }: Partial<ContactItem>): ContactTexts {
  const { t } = useTexts('notificationsCenter');
  const { isProfileEmployeeOwned } = useTavrinProfile();
  // Any other type, even a missing one, gets the phone texts.
  const isEmail = type === 'email';
  const add = isEmail ? t('add-your-email') : t('add-your-phone');
  // Has to come first: such a profile yields empty values, so the next case would also match and
  // leave out the advice to create a profile.
  if (!isProfileEmployeeOwned) {
    return {
      title: add,
      texts: [
        isEmail
          ? t('to-add-your-email-create-a-tavrin-profile')
          : t('to-add-your-phone-create-a-tavrin-profile'),
        t('your-tavrin-profile-is-your-personal-profile'),
        t('information-added-in-tavrin-profile-doesnt-change-hr-system'),
      ],
    };
  }
  if (!value) {
    return {
      title: add,
      texts: isEmail
        ? [t('to-receive-email-notifications-add-email'), t('adding-email-wont-update-hr-system')]
        : [t('to-receive-sms-notifications-add-phone'), t('adding-phone-wont-update-hr-system')],
    };
  }
  // A value is certain from here on, so this case is about changing it.
  if (verified) {
    return {
      title: isEmail ? t('edit-your-email') : t('edit-your-phone'),
      texts: [
        isEmail ? t('to-edit-your-email-update-your-tp') : t('to-edit-your-phone-update-your-tp'),
        t('updating-your-tp-wont-update-your-employers-hr-system'),
      ],
    };
  }
  // What remains is a value without confirmation, which is why the texts can name where the link
  // or code will go.
  return isEmail
    ? {
        title: t('verify-edit-email'),
        texts: [
          t('to-receive-email-notifications-you-need-verified-email'),
          t('we-will-send-a-verification-link-to-x', { email: value }),
          t('updating-your-email-wont-update-hr-system'),
        ],
      }
    : {
        title: t('verify-edit-phone-number'),
        texts: [
          t('to-receive-sms-notifications-you-need-verified-phone'),
          t('we-will-send-a-verification-code-to-x', { phoneNumber: value }),
          t('updating-your-phone-wont-update-hr-system'),
        ],
      };
}
