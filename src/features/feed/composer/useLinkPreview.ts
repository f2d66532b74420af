import { useEffect, useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useAppContext } from '../../../core/session/AppContext';
import { URL_REGEX } from '../../../ui/text/linkify';
import { removeTags } from '../../../ui/text/stripTags';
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
  // What a stored text came with has its preview, or somebody has removed it.
  const lastLink = useRef(link);

  useEffect(() => {
    if (hasFiles || link === lastLink.current) return;
    lastLink.current = link;
    const show = (preview: LinkPreview | null) => {
      if (link === lastLink.current) setValue('metadata', preview, CHANGED);
    };
    if (!link) return show(null);
    const url = link.startsWith('http') ? link : `https://${link}`;
    quietApi.get<{ record?: LinkPreview | null }>('v1/newsfeed/link/preview', { url }).then(
      ({ record }) => show(record ?? null),
      () => show(null),
    );
  }, [link, hasFiles, quietApi, setValue]);
}

const findLink = (html: string) => URL_REGEX.exec(removeTags(html))?.[0].trim();
