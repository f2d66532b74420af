import { useStoreSelector } from '../../../core/store/hooks';
import { PostAppearance } from '../card/PostAppearance';
import { PostCard } from '../card/PostCard';

/** The post that was opened from the list. */
export function PostView() {
  const post = useStoreSelector(({ posts }) => posts.entities[posts.currentId ?? '']);
  return post && <PostCard post={post} appearance={PostAppearance.Single} />;
}
