/*
 * Picks a help page by whether the worker is enrolled and hands its link to the host as an event.
 * An address from the pay state comes first, the constant second.
 */
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useGetTavrinPayStateQuery } from '../../../person/api/tavrinPayApi';
import {
  INSTANT_PAY_HELP_URL_ELIGIBLE,
  INSTANT_PAY_HELP_URL_ENROLLED,
} from '../../../person/shared/instantPayPartner';
import { useCurrentSessionEmployment } from '../../../person/shared/useCurrentSessionEmployment';

/** The help pages of the instant-pay partner, for workers who have instant pay. */
export function useInstantPayHelp() {
  // Without an employment or its `qellWorkerApi` nothing is offered, and the query below is
  // skipped.
  const { showQellToWorker = false, isWorkerEnrolled } = useCurrentSessionEmployment()?.qellWorkerApi ?? {};
  const { data } = useGetTavrinPayStateQuery(undefined, { skip: !showQellToWorker });
  const showMessage = useSnackbarMessage();

  function openHelp() {
    // While the pay state is loading, or without `showStreamInfo`, this is empty and the constants
    // apply. `||` passes over an empty address too.
    const own = data?.showStreamInfo ? data : {};
    const link = isWorkerEnrolled
      ? own.helpUrlForEnrolledUsers || INSTANT_PAY_HELP_URL_ENROLLED
      : own.helpUrlForEligibleUsers || INSTANT_PAY_HELP_URL_ELIGIBLE;
    if (link) dispatchIntegrationEvent(INTEGRATION_EVENTS.global.linkClicked, { link });
    else showMessage('error');
  }
  return { isOffered: showQellToWorker, openHelp };
}
