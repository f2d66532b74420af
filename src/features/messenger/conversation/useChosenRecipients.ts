/*
 * Keeps the people and groups that somebody picks for a conversation, and turns them into member
 * ids. `choose` takes the whole new selection, refuses what is there already and stores the rest;
 * for each new group, `resolve` then fetches the members. Until they are there, the group is shown
 * without ids and `isResolving` is true, so a caller has to wait for that before it uses
 * `memberIds`.
 */
import { useMemo, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useWarningSnackbar } from '../../../ui/feedback/useWarningSnackbar';
import { nameOption } from '../recipients/RecipientsPicker';
import { type RecipientOption, resolveRecipientGroup } from '../recipients/recipientCalls';
import { useGroupKind } from '../recipients/useGroupKind';
import type { ChatParticipant } from '../state/participantsState';
import type { ChannelGroup } from './channelGroups';

interface ChosenGroup {
  /**
   * Also the identity of the entry: groups are found again by this very object, not by name.
   */
  option: RecipientOption;
  /** The member ids. Absent until they are known. */
  usersIds?: string[];
}

/** Whom somebody adds to a conversation. A group counts once its members are known; without any it goes again. */
export function useChosenRecipients(already: ChatParticipant[], alreadyGroups: ChannelGroup[]) {
  const { t } = useTexts(['messenger', 'global']);
  const { quietApi } = useAppContext();
  const { hasRoleGroups } = useGroupKind();
  const showWarning = useWarningSnackbar();
  const [people, setPeople] = useState<RecipientOption[]>([]);
  const [chosenGroups, setChosenGroups] = useState<ChosenGroup[]>([]);

  async function resolve(option: RecipientOption) {
    try {
      const usersIds = await resolveRecipientGroup(quietApi, option.displayName ?? '', hasRoleGroups);
      if (usersIds.length) {
        // When the group was taken out in the meantime, no entry matches, and the late answer
        // changes nothing.
        setChosenGroups((groups) =>
          groups.map((group) => (group.option === option ? { option, usersIds } : group)),
        );
        // Skips the last line of the function, which drops the group after an empty answer or a
        // failure.
        return;
      }
      showWarning(t('this-is-an-empty-group-you-cannot-select-it'));
    } catch {
      showWarning(t('global:something-went-wrong'), 'error');
    }
    setChosenGroups((groups) => groups.filter((group) => group.option !== option));
  }

  // Groups are compared by their shown name, as a `ChannelGroup` has no id; people by id.
  function isNew({ id, optionType, ...option }: RecipientOption) {
    const isGroup = optionType === 'dynamicGroup';
    const isThere = isGroup
      ? alreadyGroups.some(({ displayName }) => displayName === nameOption({ optionType, ...option }))
      : already.some((person) => person.id === id);
    if (!isThere) return true;
    showWarning(
      isGroup ? t('this-group-has-already-been-added') : t('this-recipient-has-already-been-added'),
    );
    return false;
  }

  function choose(options: RecipientOption[]) {
    const chosen = options.filter(isNew);
    const groups = chosen.filter(({ optionType }) => optionType === 'dynamicGroup');
    // With A already known, choosing A and B keeps the entry of A with its ids, and only B is
    // fetched.
    const known = new Map(chosenGroups.map((group) => [group.option, group]));
    setPeople(chosen.filter(({ optionType }) => optionType === 'participant'));
    setChosenGroups(groups.map((option) => known.get(option) ?? { option }));
    for (const option of groups) if (!known.has(option)) resolve(option);
  }

  // A group that is still loading counts with no members here.
  const groups = chosenGroups.map(
    ({ option, usersIds = [] }): ChannelGroup => ({ displayName: nameOption(option), usersIds }),
  );
  const options = useMemo(
    () => [...people, ...chosenGroups.map(({ option }) => option)],
    [people, chosenGroups],
  );
  return {
    options,
    groups,
    memberIds: [...people.map(({ id = '' }) => id), ...groups.flatMap(({ usersIds }) => usersIds)],
    isResolving: chosenGroups.some(({ usersIds }) => !usersIds),
    choose,
  };
}
