/*
 * A popover below the field of a clock, with a text input and the places found for it. What is
 * typed shows at once but becomes the query's search only after a pause. The answer appears as a
 * loader, an error with a way to try again, a note that nothing was found, or a list of buttons.
 * Pressing one hands over the place and closes the popover.
 */
import styled from '@emotion/styled';
import Popover from '@mui/material/Popover';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { useDebouncedCallback } from '../../../ui/forms/useDebouncedCallback';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { type ClockLocation, useSearchLocationsQuery } from '../api/clocksV2Api';

const PAUSE_MS = 300;

interface LocationSearchProps {
  workerId: string;
  /**
   * A function, because the element is known only after the field has been mounted; the popover
   * asks for it when it places itself.
   */
  findField: () => HTMLElement | null;
  /** The name of the place that the clock has. */
  current?: string;
  choose: (location: ClockLocation) => void;
  close: () => void;
}

/** Finds a place where the worker may clock in. */
export function LocationSearch({ workerId, findField, current, choose, close }: LocationSearchProps) {
  const { t } = useTexts(['ta', 'translation']);
  const [text, setText] = useState('');
  // What the query uses. It lags behind `text` by the pause, so a quickly typed word costs one
  // request and not one for each letter.
  const [search, setSearch] = useState('');
  const startSearch = useDebouncedCallback(setSearch, PAUSE_MS);
  const request = { workerId, search };
  const answer = useSearchLocationsQuery(request, { skip: !search });
  // `currentData` belongs to the present search alone: while a new one loads it is undefined, and
  // the places of the last one don't stay clickable.
  const { currentData: found, isFetching, isError, refetch } = answer;
  const type = (typed: string) => {
    // Clearing the input comes through here as well. The empty search then skips the query, and
    // the list goes.
    setText(typed);
    startSearch(typed);
  };
  return (
    <Popover
      open
      onClose={close}
      anchorEl={findField}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      slotProps={{
        paper: {
          role: 'dialog',
          'aria-label': t('ta:search-location'),
          sx: { width: 280, marginTop: '5px', padding: 1 },
        },
      }}
    >
      <SearchInput
        autoFocus
        value={text}
        placeholder={t('ta:search-location')}
        onChange={({ target }) => type(target.value)}
        onClear={() => type('')}
      />
      {isFetching && <Loader blocking={false} />}
      {isError && !isFetching && <ErrorView reload={refetch} height={160} />}
      <FoundCount count={search ? found?.length : undefined}>
        <Nothing>{t('translation:no-locations-found')}</Nothing>
      </FoundCount>
      <ListItems items={found ?? []} keyOf={({ businessId }) => businessId}>
        {(location) => (
          <Place
            aria-pressed={location.displayName === current}
            onClick={() => {
              // The place that the clock already has can be chosen too, and is reported like any
              // other.
              choose(location);
              close();
            }}
          >
            <InitialsAvatar
              size="small"
              src={location.photoUrl?.[0]}
              alt={location.displayName}
              aria-hidden
            />
            <bdi>{location.displayName}</bdi>
          </Place>
        )}
      </ListItems>
    </Popover>
  );
}

const Nothing = styled.p({ margin: 12, textAlign: 'center' });

const Place = styled(PlainButton)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  width: '100%',
  minHeight: 48,
  padding: 4,
  fontSize: '0.875rem',
  textAlign: 'start',
  '&[aria-pressed=true]': { color: theme.colors.primary, fontWeight: 500 },
}));
