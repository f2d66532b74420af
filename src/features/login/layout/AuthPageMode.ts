export enum AuthPageMode {
  NORMAL = 'normal',
  /** Another screen shows the page inside its own frame. */
  EMBEDDED = 'embedded',
}
