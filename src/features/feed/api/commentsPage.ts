export const COMMENTS_PAGE_SIZE = 3;

export interface CommentChoice {
  /** With the comments that only moderators see. */
  isModeration?: boolean;
  /** The id of a reported comment: only those around it. */
  highlightedComment?: string;
}

/** Others may have written so many since somebody's list has come. */
export const RECENT_COMMENTS = 50;
