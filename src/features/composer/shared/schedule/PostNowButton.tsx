import { useFormContext, useWatch } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useTexts } from '../../../../i18n/useTexts';
import { SplitButton } from '../../../content/shared/SplitButton';
import type { ComposerFields } from '../composerFields';
import { useIsAhead } from './useIsAhead';
import { DeliveryVariant } from './useSchedule';

interface PostNowButtonProps {
  id: string;
  /** Gets another choice than the current one. The button itself has the time picked. */
  onChange: (variant: DeliveryVariant) => void;
  /** False for a text that is out already. */
  canSchedule: boolean;
}

const MENU_ID = 'tavrin_consCC_messages_Announcement_NewAnnouncement_Post_menu';

/** Sends the form on the console, at once or at a time that is picked. On the phone the app has this button. */
export function PostNowButton({ id, onChange, canSchedule }: PostNowButtonProps) {
  const { t } = useTexts('global');
  const { control } = useFormContext<ComposerFields>();
  const isScheduled = useIsAhead(useWatch({ control, name: 'deliveryDate' }));
  const variant = isScheduled ? DeliveryVariant.Schedule : DeliveryVariant.Now;

  function choose(chosen: DeliveryVariant) {
    if (chosen !== variant) onChange(chosen);
    if (chosen === DeliveryVariant.Schedule)
      dispatchIntegrationEvent(INTEGRATION_EVENTS.global.openDeliveryDatePicker);
  }

  const now = {
    id: `${MENU_ID}_PostNow_option`,
    label: t('post-now'),
    onClick: () => choose(DeliveryVariant.Now),
  };
  const later = {
    id: `${MENU_ID}_ScheduleForLater_option`,
    label: t('schedule-for-later'),
    onClick: () => choose(DeliveryVariant.Schedule),
  };
  return (
    <SplitButton
      action
      id={id}
      optionsButtonId={MENU_ID}
      label={isScheduled ? later.label : now.label}
      options={canSchedule ? [now, later] : [now]}
    />
  );
}
