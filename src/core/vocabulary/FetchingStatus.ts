/** How far the loading of a record in the store has come. */
export enum FetchingStatus {
  Initial = 'Initial',
  Fetching = 'Fetching',
  Success = 'Success',
  Failure = 'Failure',
}
