/*
 * Loads a picture that belongs to an answer and shows it between its header and footer. A spinner
 * in a box of fixed height holds the place until the query has an address, and if the query fails,
 * a text replaces the whole figure.
 */
import styled from '@emotion/styled';
import { useLoadImageQuery } from '../api/answersApi';
import type { CopilotImage } from '../api/copilotRecords';
import { CopilotSpinner } from '../shared/copilotParts';
import { MarkdownText } from '../shared/MarkdownText';

interface ReplyPictureProps {
  image: CopilotImage;
  /** Takes the place of a picture that can't be had. */
  text?: string | null;
}

export function ReplyPicture({ image: { imageUrl, header, footer }, text }: ReplyPictureProps) {
  // The `img` gets the address that the query returns, not `imageUrl` itself.
  const { data: address, isError } = useLoadImageQuery(imageUrl);
  if (isError) return <MarkdownText html text={text} />;
  return (
    <Figure>
      {header}
      {address ? (
        <img src={address} alt="" />
      ) : (
        <Placeholder>
          <CopilotSpinner size={18} />
        </Placeholder>
      )}
      <figcaption>
        <MarkdownText html text={footer} />
      </figcaption>
    </Figure>
  );
}

const Figure = styled.figure({ margin: 0, '& img': { display: 'block', width: '100%', marginBlock: 8 } });

const Placeholder = styled.div(({ theme }) => ({ ...theme.flexCenter, height: 150 }));
