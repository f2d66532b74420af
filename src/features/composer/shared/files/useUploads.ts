import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { type ComposerFields, FILE_PROBLEM } from '../composerFields';

/**
 * Whether files are on their way, and a `submit` that waits for them: the spinner looks as if the text were going out already.
 * When a file doesn't arrive, the text stays, and people decide. Where `isComplete` says no at the tap, such as while a time
 * is being picked, the tap counts for nothing: nobody expects it to send the text later.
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
