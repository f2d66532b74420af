/** Loads with every page: names and loaders only. */
export const feedScreens = {
  /** The host names the view. Whoever writes gets no code of the list, and the other way round. */
  Feed: async ({ view }: { view?: string }) => {
    if (view === 'moderation') return loadModeration();
    return view === 'create' || view === 'edit' || view === 'survey'
      ? (await import('./composer/PostComposer')).PostComposer
      : (await import('./screen/Feed')).Feed;
  },
  Moderation: loadModeration,
};

async function loadModeration() {
  return (await import('./moderation/ModerationPage')).ModerationPage;
}
