/** Who wrote a post, a comment or an announcement. */
export interface Sender {
  /** Compare it with the `memberId` of the profile. */
  id: string;
  displayName: string;
  firstName?: string;
  lastName?: string;
  role?: string;
  pictureUrl?: string;
  homeLocation?: { displayName?: string };
  [field: string]: unknown;
}

export enum PostStatus {
  Published = 'Published',
  Scheduled = 'Scheduled',
}
