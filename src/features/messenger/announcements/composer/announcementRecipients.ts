import { readRecords } from '../../../../core/rest/readRecords';
import type { RecipientOption, RecipientOptionType } from '../../recipients/recipientCalls';
import type { StoredRecipient, TargetedAnnouncement } from '../../state/announcementsState';

type Stored = Pick<TargetedAnnouncement, 'individualRecipients' | 'roleGroupNames' | 'dynamicUserGroups'>;

const mark = (records: StoredRecipient[] | null | undefined, optionType: RecipientOptionType) =>
  readRecords(records).map((record): RecipientOption => ({ ...record, optionType }));

/** The recipients of a stored announcement, as options of the picker. */
export function readRecipients(stored: Stored, hasRoleGroups: boolean) {
  const groups = hasRoleGroups ? stored.roleGroupNames : stored.dynamicUserGroups;
  return [...mark(stored.individualRecipients, 'participant'), ...mark(groups, 'dynamicGroup')];
}

/** A business uses one kind of groups. Those of the other kind stay as they are stored. */
export function writeRecipients(options: RecipientOption[], hasRoleGroups: boolean, stored?: Stored) {
  const chosen = (type: RecipientOptionType) => options.filter(({ optionType }) => optionType === type);
  const groups = chosen('dynamicGroup');
  return {
    individualRecipients: chosen('participant'),
    roleGroupNames: hasRoleGroups ? groups : (stored?.roleGroupNames ?? []),
    dynamicUserGroups: hasRoleGroups ? (stored?.dynamicUserGroups ?? []) : groups,
  };
}
