import type { HistoryData, HistoryEvent } from '../api/historyRecords';
import { type Change, type HistoryKind, joinTexts, readData } from './HistoryKind';
import { historyKinds } from './historyKinds';
import { isSystem, shortWorkerName } from './shortWorkerName';
import type { HistoryWriter } from './useHistoryWriter';

/** What has changed, and who did it when. Nothing for a punch, and for a type that we don't know. */
export function describeEvent(event: HistoryEvent, writer: HistoryWriter) {
  const { type, initiatedBy, actionDate } = event;
  if (type === 'CLOCK' || !Object.hasOwn(historyKinds, type)) return undefined;
  const change: Change = {
    data: readData(event),
    initiatedBy,
    isSystem: isSystem(initiatedBy),
    isSet: Boolean(event.data),
  };
  const kind = historyKinds[type];
  const time = writer.writeMoment(actionDate);
  const line =
    change.data.action === 'Pending'
      ? writer.t('timesheet:attestation-pending-alert-detail', { time })
      : joinTexts(' ', describeDeed(kind, change, writer), time);
  return { title: kind.title(change, writer), line };
}

function describeDeed({ verb, edits }: HistoryKind, change: Change, writer: HistoryWriter) {
  const { note: comment, eventType } = change.data;
  const actor = !change.isSystem && shortWorkerName(change.initiatedBy);
  const deed = joinTexts(
    ' ',
    describeClaim(change.data, writer) ?? joinTexts(' ', actor, verb?.(change, writer)),
    eventType === 'Edit' && joinTexts(', ', ...(edits?.(change, writer) ?? [])),
  );
  return comment ? writer.t('timesheet:with-comment', { prevAction: deed, comment }) : deed;
}

/** For a shift that workers have passed on among themselves, the text names them and not who entered the change. */
function describeClaim({ editTypes, fromWorker, toWorker }: HistoryData, { t }: HistoryWriter) {
  const from = shortWorkerName(fromWorker);
  const to = shortWorkerName(toWorker);
  switch (editTypes?.[0]) {
    case 'SwapClaimFrom':
    case 'SwapClaimTo':
      return t('timesheet:swapped-shifts', { name1: from, name2: to });
    case 'OpenOfferClaim':
      return t('timesheet:accepted-open-shift', { name: to });
    case 'CoverOfferClaim':
      return t('timesheet:agreed-to-cover-for', { name1: to, name2: from });
    default:
      return undefined;
  }
}
