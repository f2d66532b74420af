/*
 * Draws the preview of a web address as a card with an optional picture and up to three shortened
 * lines of text. The card works as a link only when the trimmed address passes `isWebAddress`. A
 * click on it is kept from the browser, told to the caller through `onOpen`, and then sent to the
 * host as an event.
 */
import styled from '@emotion/styled';
import type { MouseEvent } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { Picture } from '../../../ui/attachments/Picture';
import { cutLabel } from '../../../ui/text/cutLabel';
import type { LinkPreview } from '../api/postRecords';

interface LinkPreviewCardProps {
  preview: LinkPreview;
  postTitle?: string;
  onOpen?: () => void;
}

/** What is behind a link. The host opens it, so the web view stays where it is. */
export function LinkPreviewCard({ preview, postTitle, onOpen }: LinkPreviewCardProps) {
  const { title, description, domain, image, imageAlt } = preview;
  const url = preview.url.trim();

  function open(event: MouseEvent) {
    // Otherwise the browser would also follow `href` into a new tab, besides the event that goes
    // to the host.
    event.preventDefault();
    onOpen?.();
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onAttachmentClick, {
      type: 'link',
      src: url,
      name: postTitle,
    });
  }

  // Spreading `false` adds no props. An address such as `javascript:alert(1)` therefore leaves an
  // anchor without `href` and without click handler: it shows, but does nothing.
  const address = isWebAddress(url) && { href: url, target: '_blank', rel: 'noopener', onClick: open };
  return (
    <Card {...address}>
      {image && <Preview src={image} alt={imageAlt ?? ''} />}
      <Texts dir="auto">
        {title && <Title>{cutLabel(title)}</Title>}
        {description && <span>{cutLabel(description)}</span>}
        {domain && <Domain>{cutLabel(domain)}</Domain>}
      </Texts>
    </Card>
  );
}

const Card = styled.a(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  borderRadius: theme.dimensions.borderRadCard,
  overflow: 'hidden',
  background: '#eef1f6',
  color: '#000',
  fontSize: `${13 / 16}rem`,
  lineHeight: 1.2,
  overflowWrap: 'anywhere',
  textDecoration: 'none',
}));

const Preview = styled(Picture)({
  flex: '2 1 200px',
  minWidth: 0,
  maxHeight: '60vh',
  aspectRatio: '16 / 9',
});

/**
 * Wraps below the picture when the card is too narrow for both. Of 70px to spare, the picture
 * takes 20 and the texts 50.
 */
const Texts = styled.span({
  flex: '5 1 300px',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  gap: 4,
  minWidth: 0,
  padding: '15px 16px',
});

const Title = styled.strong({ fontSize: '1rem', fontWeight: 800 });

const Domain = styled.span({ fontWeight: 300 });
