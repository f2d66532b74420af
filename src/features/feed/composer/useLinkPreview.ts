import { useEffect, useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useAppContext } from '../../../core/session/AppContext';
import { findWebAddresses } from '../../../ui/text/findWebAddresses';
import { stripTags } from '../../../ui/text/stripTags';
import { CHANGED } from '../../composer/shared/composerFields';
import { useFiles } from '../../composer/shared/files/useFiles';
import type { LinkPreview } from '../api/postRecords';
import type { PostFields } from './postFields';

/** Looks up the first link of the text, unless files are attached: a post has either. */
export function useLinkPreview() {
  const { quietApi } = useAppContext();
  const { control, setValue } = useFormContext<PostFields>();
  const link = findLink(useWatch({ control, name: 'message' }));
  const hasFiles = useFiles().count > 0;
  // The first link of a stored text isn't looked up: its preview is stored, too, or somebody has removed it.
  const shownLink = useRef(link);

  useEffect(() => {
    if (hasFiles || link === shownLink.current) return undefined;
    let isWanted = true;
    const show = (preview: LinkPreview | null) => {
      if (!isWanted) return;
      shownLink.current = link;
      setValue('metadata', preview, CHANGED);
    };
    if (link) {
      quietApi.get<{ record?: LinkPreview | null }>('v1/newsfeed/link/preview', { url: link }).then(
        ({ record }) => show(record ?? null),
        () => show(null),
      );
    } else show(null);
    // The answer no longer counts once the text has another link, or a file is attached.
    return () => {
      isWanted = false;
    };
  }, [link, hasFiles, quietApi, setValue]);
}

const findLink = (html: string) => findWebAddresses(stripTags(html).replaceAll('&amp;', '&'))[0]?.url;
