/*
 * Binds composer settings to form fields. The toggles pass a fixed field name to `SettingToggle`,
 * which flips the value through the form's controller, so they must be drawn inside the form's
 * provider. The expiry button only reads its field and leaves the choice of a date to the
 * `pickExpiry` it is given.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import type { ComposerFields } from '../composerFields';
import { SettingButton } from './SettingButton';
import { SettingToggle } from './SettingToggle';
import { AnonymousIcon, ExpiryIcon, OffClockIcon, ReactionIcon, ResultsIcon } from './settingIcons';

export function ReactionsToggle() {
  const { t } = useTexts('messenger');
  return (
    <SettingToggle
      name="enableReactions"
      id="reaction-button"
      labels={{ on: t('reaction-enabled'), off: t('reaction-disabled') }}
      icon={<ReactionIcon />}
    />
  );
}

export function OffClockToggle() {
  const { t } = useTexts('messenger');
  return (
    <SettingToggle
      name="enableOffClock"
      id="off-clock-button"
      labels={{ on: t('off-clock-enabled'), off: t('off-clock-disabled') }}
      icon={<OffClockIcon />}
    />
  );
}

export function ExpiryButton({ pickExpiry }: { pickExpiry: () => void }) {
  const { t } = useTexts('global');
  const { control } = useFormContext<ComposerFields>();
  // Only null counts as no date. A field left undefined would light the button and show the label
  // for a set date, so the form has to start it at null.
  const isOn = useWatch({ control, name: 'expiryDate' }) !== null;
  return (
    <SettingButton
      id="expiration-date-button"
      label={isOn ? t('expiration-date-set') : t('expiration-date-empty')}
      icon={<ExpiryIcon />}
      isOn={isOn}
      opensDialog
      onClick={pickExpiry}
    />
  );
}

const SURVEY_COLOR = '#B1A2DC';

/** Whether everybody sees what all have answered. */
export function ResultsToggle() {
  const { t } = useTexts('messenger');
  // The label is the same in both states; what tells them apart is the colour and the
  // `aria-pressed` that `SettingButton` sets.
  const label = t('poll-show-results');
  return (
    <SettingToggle
      name="showResults"
      id="poll-results-button"
      labels={{ on: label, off: label }}
      icon={<ResultsIcon />}
      color={SURVEY_COLOR}
    />
  );
}

export function AnonymousToggle() {
  const { t } = useTexts('messenger');
  const label = t('poll-anonymous');
  return (
    <SettingToggle
      name="anonymous"
      id="poll-anonymous-button"
      labels={{ on: label, off: label }}
      icon={<AnonymousIcon />}
      color={SURVEY_COLOR}
    />
  );
}
