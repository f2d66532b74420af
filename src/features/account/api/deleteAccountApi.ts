import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

export interface AccountDeletionCheck {
  canDeleteAccount: boolean;
  /** A person without an e-mail address has no code to confirm with. */
  skip2Fa: boolean;
}

export const deleteAccountApi = createApi({
  reducerPath: 'deleteAccountApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Asks whether the account may go. If so, the server sends a one-time code by e-mail. */
    triggerDeletionFlow: build.mutation<AccountDeletionCheck, void>({
      query: () => ({ url: '/user/triggerDeletionFlow', method: 'POST' }),
      transformResponse: (answer: { canDeleteAccount: boolean; isEmailPresent?: boolean }) => ({
        canDeleteAccount: answer.canDeleteAccount,
        skip2Fa: !answer.isEmailPresent,
      }),
    }),
    deleteProfile: build.mutation<unknown, void>({
      query: () => ({ url: '/user/', method: 'DELETE' }),
    }),
  }),
});
joinStore(deleteAccountApi);

export const { useTriggerDeletionFlowMutation, useDeleteProfileMutation } = deleteAccountApi;
