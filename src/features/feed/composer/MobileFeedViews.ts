/** What the host can ask the feed to show. */
export enum MobileFeedViews {
  /** The posts. */
  View = 'view',
  /** The composer with a post, for a new post, and for a new survey. */
  Edit = 'edit',
  Create = 'create',
  Survey = 'survey',
  Moderation = 'moderation',
}
