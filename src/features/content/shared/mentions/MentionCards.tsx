import { type RefObject, useCallback, useEffect, useState } from 'react';
import { useStoreDispatch } from '../../../../core/store/hooks';
import { OnDemand } from '../../../../ui/OnDemand';
import type { Sender } from '../../api/contentRecords';
import { mentionsApi } from '../../api/mentionsApi';
import { useFirstSight } from '../useFirstSight';

/** Shows who is mentioned in a message, while a pointer or the focus is on the mention, or after a tap on it. */
export function MentionCards({ message }: { message: RefObject<HTMLElement | null> }) {
  const dispatch = useStoreDispatch();
  const [users, setUsers] = useState<Sender[]>();
  const [mention, close] = useTouchedMention(message);
  const user = users?.find(({ id }) => id === mention?.dataset.value);

  const findMentions = useCallback(async () => {
    const mentions = [...(message.current?.querySelectorAll<HTMLElement>('[data-mention]') ?? [])];
    // Without a picture to link to, a mention could not take the focus.
    for (const mention of mentions) mention.tabIndex = 0;
    const ids = mentions.map(({ dataset }) => dataset.value ?? '');
    // Not with the query's hook: in a long list, each of them has the phone compare a lot at every change in the store.
    const { initiate } = mentionsApi.endpoints.loadMentionedUsers;
    setUsers((await dispatch(initiate(ids, { subscribe: false }))).data);
  }, [dispatch, message]);
  useFirstSight(message, findMentions);

  if (!mention || !user) return null;
  return (
    <OnDemand load={loadHoverCard}>
      {({ MentionHoverCard }) => <MentionHoverCard mention={mention} user={user} onClickOutside={close} />}
    </OnDemand>
  );
}

const loadHoverCard = () => import('./MentionHoverCard');

function useTouchedMention(message: RefObject<HTMLElement | null>) {
  const [mention, setMention] = useState<HTMLElement | null>(null);
  const close = useCallback(() => setMention(null), []);

  useEffect(() => {
    const controller = new AbortController();
    const showTouched = (event: Event) => {
      const touched = (event.target as Element).closest<HTMLElement>('[data-mention]');
      // A mention links to the person's picture, which is no page to go to.
      if (touched && event.type === 'click') event.preventDefault();
      setMention(touched);
    };
    const listen = (name: string, listener: (event: Event) => void) =>
      message.current?.addEventListener(name, listener, { signal: controller.signal });
    for (const name of ['pointerover', 'focusin', 'click']) listen(name, showTouched);
    for (const name of ['pointerleave', 'focusout']) listen(name, close);
    return () => controller.abort();
  }, [message, close]);

  useEffect(() => {
    if (!mention) return;
    const closeOnEscape = ({ key }: KeyboardEvent) => key === 'Escape' && close();
    // Not for a mention that was reached with the Tab key: the browser itself scrolls to it.
    const closeOnScroll = () => mention.matches(':focus-visible') || close();
    document.addEventListener('keydown', closeOnEscape);
    // Scrolling doesn't bubble, but it can be caught on its way down.
    document.addEventListener('scroll', closeOnScroll, { capture: true });
    return () => {
      document.removeEventListener('keydown', closeOnEscape);
      document.removeEventListener('scroll', closeOnScroll, { capture: true });
    };
  }, [mention, close]);

  return [mention, close] as const;
}
