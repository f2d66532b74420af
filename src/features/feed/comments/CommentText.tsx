/*
 * Prepares the text of a comment and has PostMessage show it, cut to one line if it is long.
 */
import styled from '@emotion/styled';
import { useMemo } from 'react';
import { prepareDisplayText } from '../../../ui/text/prepareDisplayText';
import { stripTags } from '../../../ui/text/stripTags';
import { PostMessage } from '../../content/shared/message/PostMessage';
import type { PostComment } from '../api/postRecords';

/** Longer texts show one line until somebody asks for more. */
const SHORT_LENGTH = { alone: 100, inList: 50 };

interface CommentTextProps {
  comment: PostComment;
  /** The comment's post is open. */
  isAlone: boolean;
}

export function CommentText({ comment: { text, locale }, isAlone }: CommentTextProps) {
  // Tags don't count. A text of 60 characters is short when the post is open (60 < 100), but long
  // in the list, where the limit is 50.
  const isShort = stripTags(text).length < SHORT_LENGTH[isAlone ? 'alone' : 'inList'];
  // Takes out the first empty paragraph alone, as replace with a string stops after one match.
  const html = useMemo(() => prepareDisplayText(text.replace('<p></p>', '')), [text]);
  return (
    <Text>
      <PostMessage
        text={html}
        locale={locale}
        isWhole={isAlone && isShort}
        mostLines={isShort ? undefined : 1}
      />
    </Text>
  );
}

const Text = styled.div(({ theme }) => ({ color: theme.colors.comment, fontSize: theme.fontSize.postText }));
