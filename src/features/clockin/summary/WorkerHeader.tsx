/*
 * Centres the worker's picture above a title and an optional line of text; the picture comes from
 * the clock store's worker, the texts from the caller.
 */
import styled from '@emotion/styled';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { useClockInWorker } from '../clocks/useClockStore';

/** The worker's picture, and what there is to tell them. */
export function WorkerHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  // The first name goes along as alt text, but aria-hidden asks for the picture to be kept from
  // screen readers.
  const { profileUrl, firstName } = useClockInWorker();
  return (
    <Header>
      <InitialsAvatar size="large" src={profileUrl} alt={firstName} aria-hidden />
      <h1>{title}</h1>
      {subtitle && <p>{subtitle}</p>}
    </Header>
  );
}

const Header = styled.header(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  padding: '16px 16px 12px',
  textAlign: 'center',
  '& h1': { margin: '8px 0 0', color: theme.colors.darkTitle, fontSize: '1.25rem', fontWeight: 500 },
  '& p': { margin: '4px 0 0' },
}));
