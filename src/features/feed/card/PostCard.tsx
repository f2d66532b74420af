import styled from '@emotion/styled';
import { memo } from 'react';
import { stripTags } from '../../../ui/text/stripTags';
import type { Post } from '../api/postRecords';
import { PostAppearance } from './PostAppearance';

interface PostCardProps {
  post: Post;
  appearance?: PostAppearance;
}

/** Draws one post. In a long list it draws again only when its own post changes. */
export const PostCard = memo(function PostCard({
  post,
  appearance = PostAppearance.Multiple,
}: PostCardProps) {
  return (
    <Card data-appearance={appearance}>
      <strong>{post.sender.displayName}</strong>
      <p>{stripTags(post.message ?? '')}</p>
    </Card>
  );
});

const Card = styled.article(({ theme }) => ({
  marginBottom: 8,
  padding: 20,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
}));
