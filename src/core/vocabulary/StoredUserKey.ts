/** Where the web console keeps who has signed in: in `appKeyValueStore2`. */
export enum StoredUserKey {
  LoggedInUser = 'loggedInUser',
  LoggedInWorkerDetails = 'loggedInWorkerDetails',
}
