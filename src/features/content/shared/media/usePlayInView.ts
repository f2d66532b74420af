import { type RefObject, useEffect } from 'react';
import { useInView } from './useInView';

/**
 * Plays a video while any part of it is on screen. One with controls waits for the viewer: it only shows its first
 * frame, for which it has to start once.
 */
export function usePlayInView(video: RefObject<HTMLVideoElement | null>, hasControls: boolean) {
  const [isInView] = useInView(video, { noTriger: true });

  useEffect(() => {
    const { current } = video;
    if (!current || !isInView) return undefined;
    const hasFrame = current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA;
    const controller = new AbortController();
    // A browser may refuse to start a video by itself; its controls or a tap still do.
    const play = () => current.play().catch(() => undefined);
    const showFrame = () => current.paused && play().then(() => current.pause());

    if (!hasFrame) {
      const start = hasControls ? showFrame : play;
      current.addEventListener('canplay', start, { once: true, signal: controller.signal });
    } else if (!hasControls) {
      setTimeout(play);
    }
    if (current.readyState === HTMLMediaElement.HAVE_NOTHING) {
      current.preload = 'auto';
      current.load();
    }
    return () => {
      controller.abort();
      current.pause();
    };
  }, [video, isInView, hasControls]);

  useEffect(() => {
    const pauseHidden = () => document.visibilityState === 'hidden' && video.current?.pause();
    document.addEventListener('visibilitychange', pauseHidden);
    return () => document.removeEventListener('visibilitychange', pauseHidden);
  }, [video]);
}
