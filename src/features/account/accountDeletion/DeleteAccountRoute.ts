/**
 * Paths inside the deletion's own router, which `DeleteAccountFlow` maps to pages.
 */
export enum DeleteAccountRoute {
  DeleteAccountMain = '/delete-account-main',
  UnableToDeleteAccount = '/unable-to-delete-account',
  TwoFactorAuthentication = '/two-factor-authentication',
  AccountDeleted = '/account-deleted',
}
