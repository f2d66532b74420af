/** What somebody enters who creates or changes a personal profile. */
export interface ProfileFormValues {
  email: string;
  password: string;
  confirmPassword: string;
  firstName: string;
  lastName: string;
  /** "+" and digits, or empty. */
  phoneNumber: string;
  country: string;
  state: string;
  captchaToken: string;
}
