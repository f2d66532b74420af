import { describeFailure } from '../context/describeFailure';

const failureKeys: Record<string, string | undefined> = {
  Google: 'auth:we-could-not-log-you-in-using-google',
  Apple: 'auth:we-could-not-log-you-in-using-apple',
};

/** Why a provider has signed nobody in. Nothing when it is none that we know. */
export const describeProviderFailure = (provider: string, error?: unknown) =>
  failureKeys[provider] && describeFailure(error, failureKeys[provider]);
