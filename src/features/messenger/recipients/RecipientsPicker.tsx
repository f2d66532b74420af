/*
 * Offers people and groups as the options of one chip select. The typed text feeds a search for
 * people and, where the business has it, one for groups; the groups loaded page by page fill the
 * list otherwise. Loading, failure and an empty result are folded into a single text for the empty
 * list. The choice itself stays with the parent, which passes it in and hears of changes through
 * onChange.
 */
import { useCallback, useState } from 'react';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { ChipSelect } from '../../../ui/forms/ChipSelect';
import { type RecipientOption, searchRecipientGroups, searchRecipientPeople } from './recipientCalls';
import { useGroupKind } from './useGroupKind';
import { type RecipientsOf, useLoadedGroups } from './useLoadedGroups';
import { useSearchResults } from './useSearchResults';

interface RecipientsPickerProps {
  id: string;
  displayType: RecipientsOf;
  /** What has been chosen: the same list until it changes. */
  autocompleteValue: RecipientOption[];
  onChange: (options: RecipientOption[]) => void;
  /** Whether it offers role groups. Pass it where the kind of groups mustn't change any more. */
  hasRoleGroups?: boolean;
  error?: string;
  disabled?: boolean;
}

/**
 * An empty displayName falls through to name as well, since || is used and not ??.
 */
export const nameOption = ({ displayName, name }: RecipientOption) => displayName || name || '';

/** Two colleagues may have the same name. Groups are known by theirs alone. */
const isSameRecipient = (one: RecipientOption, other: RecipientOption) =>
  one.optionType === 'participant' && one.id && other.id
    ? one.id === other.id
    : nameOption(one) === nameOption(other);

/** Finds people and groups to write to. */
export function RecipientsPicker(allProps: RecipientsPickerProps) {
  const kind = useGroupKind();
  // The default applies only if the prop is left out: an explicit false turns role groups off even
  // where the business has them.
  const { displayType, autocompleteValue, hasRoleGroups = kind.hasRoleGroups, ...props } = allProps;
  const hasGroupSearch = hasRoleGroups && kind.hasGroupSearch;
  const { t } = useTexts(['messenger', 'global']);
  const { quietApi } = useAppContext();
  const myId = useCurrentProfile()?.memberId;
  const [text, setText] = useState('');
  const loaded = useLoadedGroups(displayType, hasRoleGroups);
  // The callback has to stay the same between renders. useSearchResults starts its wait anew
  // whenever the function changes, so an inline one would put the search off with every redraw.
  const people = useSearchResults(
    text,
    useCallback((search) => searchRecipientPeople(quietApi, search), [quietApi]),
  );
  // Without group search it gets an empty text, which keeps it idle: it sends nothing and never
  // counts as searching.
  const found = useSearchResults(
    hasGroupSearch ? text : '',
    useCallback((search) => searchRecipientGroups(quietApi, search), [quietApi]),
  );

  const others = people.results.filter(({ id }) => id !== myId);
  // Found groups take the place of the loaded ones only while there is text. Without group search
  // the loaded ones stay among the options during typing too.
  const groups = hasGroupSearch && text ? found.results : loaded.groups;
  const isLoading = loaded.isLoading || people.isSearching || found.isSearching;
  const hasFailed = people.hasFailed || found.hasFailed;
  const nothingFound = hasFailed ? t('global:something-went-wrong') : t('recipients-not-found');
  const emptyText = text ? nothingFound : t('type-smth-to-see-recipients');
  return (
    <ChipSelect
      {...props}
      value={autocompleteValue}
      options={[...others, ...groups]}
      labelOf={nameOption}
      isSame={isSameRecipient}
      hintOf={({ role, homeLocation }) => [role, homeLocation?.displayName].filter(Boolean).join(' @ ')}
      placeholder={t('recipients')}
      onSearch={setText}
      emptyText={isLoading ? t('loading-recipients') : emptyText}
      footer={
        loaded.hasMore &&
        !text && (
          <Button
            type="button"
            style={{ width: '100%', minHeight: 44 }}
            label={t('load-more-groups')}
            disabled={loaded.isLoading}
            onClick={loaded.loadMore}
          />
        )
      }
    />
  );
}
