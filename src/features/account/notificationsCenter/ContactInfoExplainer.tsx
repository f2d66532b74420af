/*
 * Draws a picture, a title and paragraphs for a contact, shared by the console's dialog and the
 * phone's page.
 */
import styled from '@emotion/styled';
import { EmailIcon } from '../../person/shared/pageIcons';
import { PhoneIllustration } from '../layout/PhoneIllustration';
import type { ContactItem } from './useContactItems';
import { useContactTexts } from './useContactTexts';

/** Why a channel needs an address or a number, and where to enter it. */
export function ContactInfoExplainer(item: Partial<ContactItem>) {
  // The item may be partial, as the page takes it from the route's state. Without a type the
  // e-mail picture shows. Each text is its own key, so no two may be alike.
  const { title, texts } = useContactTexts(item);
  return (
    <Words>
      {item.type === 'phone' ? <PhoneIllustration /> : <EmailIcon />}
      <h1>{title}</h1>
      {texts.map((text) => (
        <p key={text}>{text}</p>
      ))}
    </Words>
  );
}

const Words = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.6,
  overflowWrap: 'anywhere',
  textAlign: 'center',
  textWrap: 'balance',
  h1: { margin: 0, fontSize: '1rem' },
  p: { margin: 0 },
}));
