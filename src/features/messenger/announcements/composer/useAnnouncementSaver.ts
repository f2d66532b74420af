import { useFormContext } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import type { ApiClient } from '../../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../../core/rest/apiRecords';
import { isNoConnection } from '../../../../core/rest/createApiClient';
import { findLatest } from '../../../../core/rest/findLatest';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useSubmit } from '../../../../ui/forms/useSubmit';
import { joinEdits } from '../../../composer/shared/joinEdits';
import { sendTextOnce } from '../../../composer/shared/sendTextOnce';
import { useKnownTexts } from '../../../composer/shared/useKnownTexts';
import { useMessengerDispatch, useSetMessengerView } from '../../shared/MessengerStateProvider';
import { type TargetedAnnouncement, updateAnnouncement } from '../../state/announcementsState';
import { MessengerView } from '../../state/chatState';
import {
  createTargetedAnnouncement,
  fetchTargetedAnnouncement,
  fetchTargetedAnnouncements,
  updateTargetedAnnouncement,
} from '../announcementCalls';
import {
  type AnnouncementFields,
  readAnnouncementFields,
  type SentAnnouncement,
  writeAnnouncement,
  writeSurveyAnnouncement,
} from './announcementFields';

interface AnnouncementSaverOptions {
  isSurvey: boolean;
  /** The announcement that is being edited. */
  stored?: TargetedAnnouncement;
  onCreated: () => void;
  /** False while something is still on its way into the announcement. */
  isComplete: () => boolean;
  /** Tells the writing help which text was sent in the end. */
  recordSentText: (html: string) => void;
}

/** Sends what the form holds, and tells the app. After a failure the form is as it was. */
export function useAnnouncementSaver(options: AnnouncementSaverOptions) {
  const { isSurvey, stored, onCreated, isComplete, recordSentText } = options;
  const { api, quietApi, isConsole } = useAppContext();
  const memberId = useCurrentProfile()?.memberId;
  const { reset } = useFormContext<AnnouncementFields>();
  const dispatch = useMessengerDispatch();
  const setView = useSetMessengerView();
  const showMessage = useSnackbarMessage();

  const fetchNewest = async (client: ApiClient) =>
    Object.values((await fetchTargetedAnnouncements(client, 0, '')).entities);
  const findKnown = useKnownTexts(() => fetchNewest(quietApi), !stored);

  const create = (record: SentAnnouncement, draftId: string) =>
    sendTextOnce({
      name: `announcement of ${memberId}`,
      draftId,
      sent: record,
      fetchNewest: () => fetchNewest(api),
      findKnown,
      send: () => createTargetedAnnouncement(api, record),
      change: (id) => updateTargetedAnnouncement(api, id, record),
    });

  /** The announcement may have been changed since the form was opened: in another tab, or on the phone. */
  async function writeOverStored(fields: AnnouncementFields) {
    if (!stored) return writeAnnouncement(fields);
    const { objectId } = stored;
    const page = await findLatest(() => fetchTargetedAnnouncement(api, objectId));
    const current = { ...stored, ...page?.entities[objectId] };
    const read = (one: TargetedAnnouncement) => readAnnouncementFields(one, fields.hasRoleGroups);
    return writeAnnouncement(joinEdits(fields, read(stored), read(current)), current);
  }

  async function save(record: SentAnnouncement, draftId: string) {
    if (!stored) return create(record, draftId);
    const changes = await updateTargetedAnnouncement(api, stored.objectId, record);
    dispatch(updateAnnouncement({ id: stored.objectId, changes: changes ?? {} }));
  }

  return useSubmit<AnnouncementFields>(async (fields) => {
    let record: SentAnnouncement;
    try {
      record = isSurvey ? writeSurveyAnnouncement(fields) : await writeOverStored(fields);
      await save(record, fields.draftId);
    } catch (error) {
      // A lost connection shows in the notice above the form.
      if (!isNoConnection(error)) showMessage('error', (error as Partial<ApiErrorBody>).errorMessage);
      return;
    }
    if (!isSurvey) recordSentText(record.message);
    // From here on, the form has nothing to lose.
    reset(fields);
    if (!stored) onCreated();
    setView(stored ? MessengerView.Announcement : MessengerView.Empty);
    // On the console, the list shows the change already.
    if (!stored || !isConsole) dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.forceReload);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.onSaved);
  }, isComplete);
}
