import { useState } from 'react';
import { type Attachment, UploadSource } from '../../../../ui/attachments/attachmentRecords';
import { AttachmentsGrid } from './AttachmentsGrid';
import { MediaViewer } from './MediaViewer';

interface PostMediaProps {
  post: { title?: string; attachments?: Attachment[] };
  /** Shows all of them. */
  isWhole: boolean;
  onRead?: () => void;
  /** Shows the post alone, with all its media. Without it they all show here. */
  onOpen?: () => void;
}

const MOST_IN_LIST = 4;

export function PostMedia({ post, isWhole, onRead, onOpen }: PostMediaProps) {
  const [isExpanded, setIsExpanded] = useState(isWhole);
  const media = post.attachments?.filter(isMedium) ?? [];
  const shown = isExpanded ? media : media.slice(0, MOST_IN_LIST);
  if (!shown.length) return null;

  const showMore = onOpen ?? (() => setIsExpanded(true));
  return (
    <AttachmentsGrid>
      {shown.map((file, index) => {
        const hidesMore = index === shown.length - 1 && shown.length < media.length;
        return (
          <MediaViewer
            key={file.objectId ?? index}
            file={file}
            postTitle={post.title}
            controls
            onOpen={onRead}
            onShowMore={hidesMore ? showMore : undefined}
          />
        );
      })}
    </AttachmentsGrid>
  );
}

/** Old records don't say what a file was added as: there, its type tells. */
function isMedium({ uploadSource, mimeType }: Attachment) {
  return uploadSource === null
    ? /image|video/.test(mimeType)
    : uploadSource === UploadSource.Images || uploadSource === UploadSource.Videos;
}
