/*
 * Changes the delivery and expiry dates in the composer's form. Choosing between now and later
 * writes the form directly, while picking a time opens a dialog and waits for its answer. An
 * integration event starts the pick for the delivery; the expiry is picked through the returned
 * function. Both share one flag, so a second dialog can't open over the first.
 */
import { useCallback, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { useTexts } from '../../../../i18n/useTexts';
import { useOwnDialog } from '../../../../ui/dialogs/useOwnDialog';
import { CHANGED, type ComposerFields } from '../composerFields';
import { isAhead } from './serverTimes';

export enum DeliveryVariant {
  Now = 'Now',
  Schedule = 'Schedule',
}

/** When the text goes out, and when it expires. The app, or the console's own button, has the time picked. */
export function useSchedule() {
  const { t } = useTexts('global');
  const { getValues, setValue, formState } = useFormContext<ComposerFields>();
  const stored = formState.defaultValues?.deliveryDate ?? null;
  // A ref, so a second request sees the change at once, without waiting for a render.
  const isPicking = useRef(false);
  const openDialog = useOwnDialog();

  const pick = useCallback(
    async (title: string, value: string | null, earliest?: string | null) => {
      // Looks like a cancelled dialog to the callers, which then leave the form alone.
      if (isPicking.current) return undefined;
      isPicking.current = true;
      // A time that has passed isn't offered again; the picker starts without one.
      const props = { title, value: isAhead(value) ? value : null, earliest };
      const picked = await openDialog(loadDialog, props);
      isPicking.current = false;
      return picked;
    },
    [openDialog],
  );

  const choose = useCallback(
    (chosen: DeliveryVariant) => {
      // Read at the moment of the choice. A time that is still ahead survives choosing "later"
      // again.
      const isScheduled = isAhead(getValues('deliveryDate'));
      // A text that is out already keeps its date, which tells since when.
      if (chosen === DeliveryVariant.Now) setValue('deliveryDate', isAhead(stored) ? null : stored, CHANGED);
      else if (!isScheduled) setValue('deliveryDate', stored, CHANGED);
    },
    [getValues, setValue, stored],
  );

  const pickDelivery = useCallback(async () => {
    const picked = await pick(t('date-time-schedule'), getValues('deliveryDate'));
    if (picked) setValue('deliveryDate', picked, CHANGED);
  }, [pick, t, getValues, setValue]);
  useIntegrationEvent(INTEGRATION_EVENTS.global.openDeliveryDatePicker, pickDelivery);

  const pickExpiry = useCallback(async () => {
    // The delivery date is the lower bound, so a text can't be given an expiry before it goes out.
    const picked = await pick(t('date-time-expiry'), getValues('expiryDate'), getValues('deliveryDate'));
    if (picked) setValue('expiryDate', picked, CHANGED);
  }, [pick, t, getValues, setValue]);

  return {
    choose,
    postNow: () => choose(DeliveryVariant.Now),
    pickExpiry,
    /** True while a time is being picked, which doesn't count yet. */
    isPicking,
  };
}

/**
 * The dialog's code is loaded on demand, when a time is to be picked.
 */
const loadDialog = async () => (await import('./ScheduleDialog')).ScheduleDialog;
