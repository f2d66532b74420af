/** How a forgotten user name reaches its owner. */
export enum RetrieveMethod {
  Email = 'EMAIL',
  SMS = 'SMS',
}
