/** Sign-in data in the two key-value stores. Signing out removes every one of them from both. */
export enum StorageKey {
  CreateAccountData = 'createAccountData',
  SelectedEnterprise = 'selectedEnterprise',
  AuthToken = 'tavrinUiAuthToken',
  EnterpriseMetaData = 'enterpriseMetaData',
  SelectedMetrics = 'SelectedMetrics',
}
