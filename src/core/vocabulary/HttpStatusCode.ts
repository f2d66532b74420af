export enum HttpStatusCode {
  /** The assistant's server has let a chat session expire. */
  Gone = 410,
}
