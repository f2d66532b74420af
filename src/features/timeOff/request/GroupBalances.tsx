/*
 * Lists the total of a group and, below it, each balance that the group consists of; without such
 * balances it shows nothing.
 */
import styled from '@emotion/styled';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import type { findReasonBalances } from './reasonBalances';

type GroupBalancesProps = Pick<ReturnType<typeof findReasonBalances>, 'title' | 'total' | 'buckets'>;

/** What is left in each balance of a group, which are used up one after the other. */
export function GroupBalances({ title, total, buckets }: GroupBalancesProps) {
  if (buckets.length === 0) return null;
  // The total takes the same shape as a bucket, so that one loop draws all rows: 62.5 first, then
  // for example 20 and 42.5. Its key `group` must differ from the id of each bucket.
  return (
    <Panel>
      {[{ id: 'group', name: title, balance: total }, ...buckets].map(({ id, name, balance }) => (
        <Row key={id}>
          <dt>{name}</dt>
          <Balance>{formatLimitPrecision(balance)}</Balance>
        </Row>
      ))}
    </Panel>
  );
}

const Panel = styled.dl(({ theme }) => ({
  margin: 0,
  padding: '4px 12px',
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 5,
  background: theme.colors.bgMain,
  fontSize: '0.875rem',
}));

/**
 * The first row is the total and stands out by its position alone, so it has to stay in front.
 */
const Row = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  gap: 12,
  paddingBlock: 8,
  '&:first-of-type': { color: theme.colors.title, fontWeight: 500 },
  '& + &': { borderTop: `1px solid ${theme.colors.divider}` },
}));

const Balance = styled.dd({ margin: 0 });
