/*
 * Fills the shared filter popover with the feed's own options. The inputs edit a local copy of the
 * store's filter, and `FilterPopover` receives callbacks that dispatch either this copy or
 * `reloadFilter`. Whatever the opener passes in as `place` goes on to the popover unchanged.
 */
import { useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { RadioOption } from '../../../ui/forms/RadioOption';
import type { PopoverPlace } from '../../../ui/menus/usePopover';
import { FilterGroup, FilterPopover } from '../filter/FilterPopover';
import { reloadFilter, selectFeed, setFeedFilter } from '../state/feedSlice';

/**
 * The flags double as React keys, so each may stand here only once.
 */
const POST_FLAGS = [
  { flag: 'authorOnly', label: 'feed:filter-labels.created' },
  { flag: 'mentionedOnly', label: 'feed:filter-labels.mentioned' },
  { flag: 'scheduledOnly', label: 'feed:filter-labels.scheduled' },
  { flag: 'expiredOnly', label: 'feed:filter-labels.expired' },
] as const;

/** Chooses which posts the list shows. */
export function FeedFilterPopover(place: PopoverPlace) {
  const { t } = useTexts('feed');
  const { business } = useAppState();
  const dispatch = useStoreDispatch();
  const filter = useStoreSelector((state) => selectFeed(state).filter);
  // Read from the store on mount only; after that, the inputs alone change it.
  const [choice, setChoice] = useState(filter);
  // `isClear` needs both the applied filter and the choice to be without a true value. If
  // `mentionedOnly` is applied and somebody unticks it, the choice is clear but the filter isn't,
  // so the result is false. Each edit spreads the old choice first, or the other flags would be
  // lost.
  return (
    <FilterPopover
      {...place}
      apply={() => dispatch(setFeedFilter(choice))}
      reset={() => dispatch(reloadFilter())}
      isClear={![filter, choice].flatMap(Object.values).includes(true)}
    >
      <FilterGroup label={t('filter-labels.post-based')}>
        {POST_FLAGS.map(({ flag, label }) => (
          <LabeledCheckbox
            key={flag}
            classic={false}
            label={t(label)}
            checked={choice[flag]}
            onChange={(isChecked) => setChoice({ ...choice, [flag]: isChecked })}
          />
        ))}
      </FilterGroup>
      {business?.locationType !== 'Real' && (
        <FilterGroup label={t('filter-labels.location-based')}>
          <RadioOption
            label={t('filter-labels.this-location')}
            checked={!choice.aggregatePosts}
            onChange={() => setChoice({ ...choice, aggregatePosts: false })}
          />
          <RadioOption
            label={t('filter-labels.all-locations')}
            checked={choice.aggregatePosts}
            onChange={() => setChoice({ ...choice, aggregatePosts: true })}
          />
        </FilterGroup>
      )}
    </FilterPopover>
  );
}
