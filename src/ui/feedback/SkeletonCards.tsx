import styled from '@emotion/styled';
import Skeleton from '@mui/material/Skeleton';

/** The host's index page shows the same cards before the program has loaded. */
export function SkeletonCards({ label }: { label: string }) {
  return (
    <div role="status" aria-label={label}>
      {CARDS.map((card) => (
        <Card key={card}>
          <Header>
            <Skeleton variant="circular" width={40} height={40} />
            <div>
              <Skeleton variant="text" width={130} />
              <Skeleton variant="text" width={80} />
            </div>
          </Header>
          <Skeleton variant="text" width="80%" />
          <Skeleton variant="text" />
          <Skeleton variant="text" />
        </Card>
      ))}
    </div>
  );
}

const CARDS = [1, 2, 3, 4, 5];

const Card = styled.div({ background: '#fff', borderRadius: 5, padding: 10, marginBottom: 10 });

const Header = styled.div({ display: 'flex', gap: 10, marginBottom: 10 });
