/*
 * Lays out the setting switches of the announcement composer. Off clock and expiry are offered
 * either way; reactions and acknowledgement come only with an ordinary announcement, results and
 * anonymity only with a survey.
 */
import { useTexts } from '../../../../i18n/useTexts';
import {
  AnonymousToggle,
  ExpiryButton,
  OffClockToggle,
  ReactionsToggle,
  ResultsToggle,
} from '../../../composer/shared/settings/commonSettings';
import { SettingsRow } from '../../../composer/shared/settings/SettingsBar';
import { SettingToggle } from '../../../composer/shared/settings/SettingToggle';
import { AcknowledgementIcon } from '../../../composer/shared/settings/settingIcons';

interface AnnouncementSettingsProps {
  isSurvey: boolean;
  pickExpiry: () => void;
}

/**
 * The first pair is left out for a survey because `writeSurveyAnnouncement` sends both as true,
 * whatever the form holds.
 */
export function AnnouncementSettings({ isSurvey, pickExpiry }: AnnouncementSettingsProps) {
  const { t } = useTexts('messenger');
  return (
    <SettingsRow>
      {!isSurvey && (
        <>
          <ReactionsToggle />
          <SettingToggle
            name="enableAcknowledgement"
            id="acknowledgement-button"
            labels={{ on: t('request-acknowledgement-enabled'), off: t('request-acknowledgement-disabled') }}
            icon={<AcknowledgementIcon />}
          />
        </>
      )}
      <OffClockToggle />
      <ExpiryButton pickExpiry={pickExpiry} />
      {isSurvey && (
        <>
          <ResultsToggle />
          <AnonymousToggle />
        </>
      )}
    </SettingsRow>
  );
}
