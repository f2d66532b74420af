/** For a field whose text a phone must neither capitalise nor correct: a user name, a password, a code. */
export const exactInput = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false } as const;
