export const COMMENTS_PAGE_SIZE = 3;

export interface CommentChoice {
  /** With the comments that only moderators see. */
  isModeration?: boolean;
  /** The id of a reported comment. The page then holds only the comments around it. */
  highlightedComment?: string;
}

/** So many comments others may have written since a list has loaded: who looks for a comment looks behind them, too. */
export const RECENT_COMMENTS = 50;
