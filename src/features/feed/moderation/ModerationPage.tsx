import styled from '@emotion/styled';
import { useLayoutEffect, useRef } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { PageSection } from '../../../ui/layout/PageSection';
import { clearModeration, selectModeration } from '../state/moderationSlice';
import { ModerationFilterButton } from './ModerationFilterButton';
import { ModerationStateView } from './ModerationStateView';
import { ModerationTable } from './ModerationTable';
import { ReportDetailPanel } from './ReportDetailPanel';
import { useReportSearch } from './useReportSearch';

/** What people have reported, for moderators to judge. */
export function ModerationPage() {
  const { t } = useTexts(['feed', 'navigation']);
  const dispatch = useStoreDispatch();
  const { search, page, change, status, isAnswered } = useReportSearch();
  const current = useStoreSelector((state) => {
    const { entities, currentId } = selectModeration(state);
    return entities[currentId ?? ''];
  });

  // The pager stands below the table: after a tap there, people begin with the first report, or with why none has come.
  const scroll = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new status means that a search has begun or ended.
  useLayoutEffect(() => void scroll.current?.scrollTo(0, 0), [status]);

  function clear() {
    dispatch(clearModeration());
    change({ searchText: '' });
  }

  return (
    <PageSection>
      <HiddenText as="h1">{t('navigation:Moderation')}</HiddenText>
      <Header>
        <ModerationFilterButton filters={search.filters} setFilters={(filters) => change({ filters })} />
        <Field>
          <SearchInput
            id={buildElementId('News', 'Moderation_Search')}
            value={search.searchText}
            onChange={({ target }) => change({ searchText: target.value })}
            onClear={clear}
            placeholder={t('search-post-comments')}
            inputProps={{ 'aria-label': t('search-for-posts-or-comments') }}
            autoFocus
          />
        </Field>
      </Header>
      <Area>
        <Scroll ref={scroll}>
          {/* Above the table, which keeps the last answer: below it, nobody would see that a search has failed. */}
          <ModerationStateView
            status={status}
            saysCount={isAnswered && search.searchText !== ''}
            retry={() => change({ page: search.page })}
          />
          <ModerationTable search={search} page={page} change={change} />
        </Scroll>
        {current && <ReportDetailPanel key={current.messageId + current.type} report={current} />}
      </Area>
    </PageSection>
  );
}

const Header = styled.header(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.isConsole ? 30 : 8,
  minHeight: 52,
  padding: theme.isConsole ? '12px 0' : '8px 13px',
}));

const Field = styled.div({ flex: 1, maxWidth: 420 });

/** The table stays where it is while a report is open above it. */
const Area = styled.div({ position: 'relative', flex: 1, minHeight: 0 });

const Scroll = styled.div(({ theme }) => ({
  position: 'relative',
  height: '100%',
  borderRadius: `${theme.dimensions.borderRadCard} ${theme.dimensions.borderRadCard} 0 0`,
  background: theme.colors.bgMain,
  overflow: 'auto',
}));
