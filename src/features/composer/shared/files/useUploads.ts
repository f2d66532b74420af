import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { type ComposerFields, FILE_PROBLEM } from '../composerFields';

/**
 * Tells whether files are on their way, and gives a `submit` that waits for them: their spinner looks as if the text
 * were going out already. When a file fails, the text isn't sent, and its author decides. Where `isComplete` says no
 * at the tap, such as while a time is being picked, the tap counts for nothing: nobody expects it to send the text
 * later.
 */
export function useUploads(submit: () => void, isComplete: () => boolean) {
  const { errors } = useFormContext<ComposerFields>().formState;
  const [isUploading, setUploading] = useState(false);
  const isAwaited = useRef(false);

  const goOn = useEffectEvent(() => {
    if (isAwaited.current && !errors[FILE_PROBLEM]) submit();
    isAwaited.current = false;
  });
  useEffect(() => {
    if (!isUploading) goOn();
  }, [isUploading]);

  return {
    isUploading,
    setUploading,
    submit() {
      if (isUploading) isAwaited.current = isComplete();
      else submit();
    },
  };
}
