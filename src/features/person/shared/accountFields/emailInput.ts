import { exactInput } from '../../../../ui/forms/exactInput';

/** What a phone's keyboard needs to know where somebody types an e-mail address. */
export const emailInput = { inputMode: 'email', ...exactInput } as const;
