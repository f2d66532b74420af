/** At least eight characters, among them an upper-case letter, a lower-case one and a digit. */
export const isValidPassword = (text: string) => /^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9]).{8,}$/.test(text);
