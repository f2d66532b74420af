import styled from '@emotion/styled';

/** Keeps the place of comments that are on their way. */
export function CommentSkeleton({ count }: { count: number }) {
  return Array.from({ length: Math.max(count, 1) }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
    <Row key={index}>
      <Shape style={{ width: 34, height: 34, borderRadius: '50%' }} />
      <Shape style={{ flex: 1, height: 60, borderRadius: 17 }} />
    </Row>
  ));
}

const Row = styled.div({ display: 'flex', gap: 8 });

const Shape = styled.i(({ theme }) => ({ background: theme.colors.bgSecondary }));
