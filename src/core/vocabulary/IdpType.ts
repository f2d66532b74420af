/** The identity providers that a person can sign in with. */
export enum IdpType {
  Google = 'Google',
  Apple = 'Apple',
  Tavrin = 'Tavrin',
}
