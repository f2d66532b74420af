/** What a phone's keyboard needs to know where somebody types an e-mail address. */
export const emailInput = { inputMode: 'email', autoCapitalize: 'none', spellCheck: false } as const;
