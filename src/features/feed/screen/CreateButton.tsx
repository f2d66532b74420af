/*
 * Offers the kinds of content that the viewer may create and tells the host which one is wanted.
 * Choosing in the menu only changes what the main button stands for; the event goes out when that
 * button is clicked.
 */
import { useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { SplitButton } from '../../content/shared/SplitButton';

/**
 * The order counts: the first permitted kind is the one the button starts with.
 */
const KINDS = [
  {
    permission: 'send.post',
    id: buildElementId('News', 'Newsfeed_CreatePost_menu'),
    label: 'feed:create-post',
    event: INTEGRATION_EVENTS.feed.createNewPostClicked,
  },
  {
    permission: 'create.poll',
    id: buildElementId('News', 'Newsfeed_CreatePoll_menu'),
    label: 'feed:create-survey',
    event: INTEGRATION_EVENTS.feed.createNewSurveyClicked,
  },
] as const;

/** Asks the host for a composer. Who may write both posts and polls chooses one in its menu. */
export function CreateButton() {
  const { t } = useTexts('feed');
  const { hasPermission } = useAppContext();
  const kinds = KINDS.filter(({ permission }) => hasPermission(permission));
  // Somebody with only 'create.poll' starts with the poll. Without either permission this is
  // undefined, and nothing is drawn. The initial value is taken on mounting only.
  const [kind, setKind] = useState(kinds[0]);
  return (
    kind && (
      <SplitButton
        type="button"
        action
        id={buildElementId('News', 'Newsfeed_CreatePost_btn')}
        label={t(kind.label)}
        onClick={() => dispatchIntegrationEvent(kind.event)}
        options={kinds.map((option) => ({
          id: option.id,
          label: t(option.label),
          // Wrapped in a function because the setter gets an object; no event is sent here.
          onClick: () => setKind(option),
        }))}
      />
    )
  );
}
