/** How a post card is laid out. */
export enum PostAppearance {
  /** One of many, in the list. */
  Multiple = 'Multiple',
  /** Alone in the post view, with all it has. */
  Single = 'Single',
  /** In front of a moderator, who only looks. */
  Moderation = 'Moderation',
}
