import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

export interface AccountDeletionCheck {
  canDeleteAccount: boolean;
  /** A person without an e-mail address has no code to confirm with. */
  skip2Fa: boolean;
}

interface DeletionAnswer {
  canDeleteAccount?: boolean;
  isEmailPresent?: boolean;
}

export const deleteAccountApi = createApi({
  reducerPath: 'deleteAccountApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Asks whether the account may go. If so, the server sends a one-time code by e-mail. */
    triggerDeletionFlow: build.mutation<AccountDeletionCheck, void>({
      query: () => ({ url: '/user/triggerDeletionFlow', method: 'POST' }),
      transformResponse({ canDeleteAccount, isEmailPresent }: DeletionAnswer) {
        // Nobody is to read that an employer is in the way when the server hasn't said so.
        if (typeof canDeleteAccount !== 'boolean') throw new Error('The answer holds no verdict');
        return { canDeleteAccount, skip2Fa: !isEmailPresent };
      },
    }),
    deleteProfile: build.mutation<unknown, void>({
      query: () => ({ url: '/user/', method: 'DELETE' }),
    }),
  }),
});
joinStore(deleteAccountApi);

export const { useTriggerDeletionFlowMutation, useDeleteProfileMutation } = deleteAccountApi;
