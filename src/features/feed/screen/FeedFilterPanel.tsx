/*
 * Draws a form whose checkboxes and radio buttons edit a local copy of the feed's filter.
 * Submitting dispatches that copy to the store, while resetting dispatches `reloadFilter` and
 * ignores the copy; both then call `close`, which the parent provides. The close button calls
 * `close` alone, so edits made before it don't reach the store.
 */
import styled from '@emotion/styled';
import { type FormEvent, useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { RadioOption } from '../../../ui/forms/RadioOption';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { reloadFilter, setFeedFilter } from '../state/feedSlice';

/**
 * `as const` keeps each flag a literal type, so `choice[flag]` is checked as a key of the filter
 * and not as any string.
 */
const POST_FLAGS = [
  { flag: 'authorOnly', label: 'feed:filter-labels.created' },
  { flag: 'mentionedOnly', label: 'feed:filter-labels.mentioned' },
  { flag: 'scheduledOnly', label: 'feed:filter-labels.scheduled' },
  { flag: 'expiredOnly', label: 'feed:filter-labels.expired' },
] as const;

/** Chooses which posts the list shows. Nothing changes until the choice is applied. */
export function FeedFilterPanel({ close }: { close: () => void }) {
  const { t } = useTexts(['feed', 'global']);
  const { business } = useAppState();
  const dispatch = useStoreDispatch();
  const filter = useStoreSelector(({ feed }) => feed.filter);
  // Takes the store's filter as it is on mount. Later changes in the store don't reach this copy
  // while the panel stays mounted.
  const [choice, setChoice] = useState(filter);
  // Looks at the applied filter as well as the choice. With `authorOnly` applied and then unticked
  // here, the choice holds no true value but the filter still does, so reset stays enabled.
  // `aggregatePosts` counts like the other flags.
  const isClear = ![filter, choice].flatMap(Object.values).includes(true);

  function apply(event: FormEvent) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    dispatch(setFeedFilter(choice));
    close();
  }

  function reset() {
    dispatch(reloadFilter());
    close();
  }

  // A button in a form submits it by default, so the close button needs its `type`: without it,
  // closing would also apply the choice. The location group shows without a business, too, because
  // undefined differs from 'Real'.
  return (
    <Form onSubmit={apply}>
      <Title>
        {t('filter-labels.title')}
        <CloseButton type="button" aria-label={t('global:close')} onClick={close}>
          <CloseIcon />
        </CloseButton>
      </Title>
      <Group>
        <Legend>{t('filter-labels.post-based')}</Legend>
        {POST_FLAGS.map(({ flag, label }) => (
          <LabeledCheckbox
            key={flag}
            classic={false}
            label={t(label)}
            checked={choice[flag]}
            onChange={(isChecked) => setChoice({ ...choice, [flag]: isChecked })}
          />
        ))}
      </Group>
      {business?.locationType !== 'Real' && (
        <Group>
          <Legend>{t('filter-labels.location-based')}</Legend>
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
        </Group>
      )}
      <Footer>
        <Button type="button" outlined disabled={isClear} label={t('global:reset')} onClick={reset} />
        <Button type="submit" primary label={t('global:show-results')} />
      </Footer>
    </Form>
  );
}

const Form = styled.form({ padding: '12px 20px 20px' });

const Title = styled.h2(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  margin: 0,
  color: theme.colors.darkTitle,
  fontSize: '1rem',
}));

/**
 * The negative margin cancels the padding at that end: the icon lines up with the edge of the
 * content, yet the area to tap is 8 pixels larger on each side.
 */
const CloseButton = styled.button({
  display: 'flex',
  padding: 8,
  marginInlineEnd: -8,
  border: 0,
  background: 'none',
  cursor: 'pointer',
});

const Group = styled.fieldset({ margin: '12px 0 0', padding: 0, border: 0 });

const Legend = styled.legend(({ theme }) => ({
  marginBottom: 4,
  padding: 0,
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
  fontWeight: 500,
}));

const Footer = styled.div({ display: 'flex', justifyContent: 'flex-end', marginTop: 20 });
