import { useState } from 'react';
import { type Attachment, UploadSource } from '../../../ui/attachments/attachmentRecords';
import type { Post } from '../api/postRecords';
import { AttachmentsGrid } from '../shared/AttachmentsGrid';
import { MediaViewer } from '../shared/MediaViewer';

interface PostPicturesProps {
  post: Post;
  /** Shows all of them. */
  isWhole: boolean;
  onRead: () => void;
  /** Shows the post alone, with all its pictures. Without it they all show here. */
  onOpen?: () => void;
}

const MOST_IN_LIST = 4;

export function PostPictures({ post, isWhole, onRead, onOpen }: PostPicturesProps) {
  const [isExpanded, setIsExpanded] = useState(isWhole);
  const pictures = post.attachments?.filter(isPicture) ?? [];
  const shown = isExpanded ? pictures : pictures.slice(0, MOST_IN_LIST);
  if (!shown.length) return null;

  const showMore = onOpen ?? (() => setIsExpanded(true));
  return (
    <AttachmentsGrid>
      {shown.map((file, index) => {
        const hidesMore = index === shown.length - 1 && shown.length < pictures.length;
        return (
          <MediaViewer
            key={file.objectId ?? index}
            file={file}
            postTitle={post.title}
            onOpen={onRead}
            onShowMore={hidesMore ? showMore : undefined}
          />
        );
      })}
    </AttachmentsGrid>
  );
}

/** Old records don't say what a file was added as: there, its type tells. */
function isPicture({ uploadSource, mimeType }: Attachment) {
  return uploadSource === null ? mimeType.includes('image') : uploadSource === UploadSource.Images;
}
