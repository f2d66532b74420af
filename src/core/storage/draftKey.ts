/** Where `appKeyValueStore2` has what a person has typed and not sent. Nobody finds what somebody else has left. */
export const draftKey = (name: string, memberId?: string) => `draft:${memberId}:${name}`;
