/*
 * Chooses which switches appear under the composer, from three sources: the view, the messaging
 * preferences and the permissions of the user. Each switch names or wraps a setting of the form,
 * so nothing is handed back to the parent. Leaving a switch out hides the choice but doesn't clear
 * the field: its value is still sent with the rest.
 */
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { CommentIcon } from '../../../ui/icons/CommentIcon';
import {
  AnonymousToggle,
  ExpiryButton,
  OffClockToggle,
  ReactionsToggle,
  ResultsToggle,
} from '../../composer/shared/settings/commonSettings';
import { SettingsRow } from '../../composer/shared/settings/SettingsBar';
import { SettingToggle } from '../../composer/shared/settings/SettingToggle';
import { HeadquartersIcon } from '../../composer/shared/settings/settingIcons';
import { MobileFeedViews } from './MobileFeedViews';

interface PostSettingsProps {
  view: MobileFeedViews;
  /**
   * Comes from the schedule of the form, which also knows whether a date is being picked and holds
   * back sending meanwhile.
   */
  pickExpiry: () => void;
}

/** What the enterprise lets the author decide about a post. */
export function PostSettings({ view, pickExpiry }: PostSettingsProps) {
  const { t } = useTexts(['feed', 'messenger']);
  const { hasPermission } = useAppContext();
  const { isNewsFeedReactionEnabled, isNewsFeedCommentEnabled, restrictedCommModules } =
    useMessagingPreferences();
  // Surveys get switches for results and anonymity in place of reactions and comments. Those two
  // fields keep their starting value, true for something new, and go out with the survey.
  const isSurvey = view === MobileFeedViews.Survey;
  // Without a list of restricted modules this is undefined, and the off-clock switch stays away.
  // With the newsfeed on the list, the permission to override is needed as well.
  const isClosedOffClock = restrictedCommModules?.includes(CommunicationModule.Newsfeed);
  return (
    <SettingsRow>
      {isNewsFeedReactionEnabled && !isSurvey && <ReactionsToggle />}
      {isNewsFeedCommentEnabled && !isSurvey && (
        <SettingToggle
          name="enableComments"
          id="acknowledgement-button"
          labels={{ on: t('comment-enabled'), off: t('comment-disabled') }}
          icon={<CommentIcon color="currentColor" />}
          color="#83C08D"
        />
      )}
      {isClosedOffClock && hasPermission('override.off.clock.controls') && <OffClockToggle />}
      <ExpiryButton pickExpiry={pickExpiry} />
      {isSurvey && (
        <>
          <ResultsToggle />
          <AnonymousToggle />
        </>
      )}
      {view !== MobileFeedViews.Edit && hasPermission('send.hq.newsfeed') && (
        <SettingToggle
          name="postToHQ"
          id="post-HQ-button"
          labels={{ on: t('messenger:post-HQ-enabled'), off: t('messenger:post-HQ-disabled') }}
          icon={<HeadquartersIcon />}
          isLast
        />
      )}
    </SettingsRow>
  );
}
