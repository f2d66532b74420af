/** How a person rated an answer of the assistant. */
export enum CopilotRate {
  Default = 'Default',
  Liked = 'Liked',
  Disliked = 'Disliked',
  DislikedExtra = 'DislikedExtra',
}
