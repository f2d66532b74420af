/*
 * Draws the HTML of a question and opens a popover beside a footnote link when it is tapped. The
 * tapped link is the only state: it picks the footnote and also anchors the popover.
 */
import styled from '@emotion/styled';
import Popover from '@mui/material/Popover';
import { type MouseEvent, useState } from 'react';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import type { Question } from '../state/questionnaireRecords';

/** A question, with footnotes that open at a tap on their links. */
export function QuestionText({ question }: { question: Question }) {
  const [link, setLink] = useState<HTMLAnchorElement>();
  // A link to #a finds the footnote with the key a. Without a match the popover stays closed.
  const footnote = question.footnotes?.find(({ key }) => key === readKey(link));

  function openFootnote(event: MouseEvent) {
    // The tap may land on an element inside the link, such as bold text, so this climbs up to the
    // link itself.
    const tapped = (event.target as Element).closest('a');
    if (!tapped?.getAttribute('href')?.startsWith('#')) return;
    // Otherwise the browser would follow the fragment and change the address. Other links returned
    // above and keep their usual behaviour.
    event.preventDefault();
    setLink(tapped);
  }

  return (
    <>
      <Text html={question.questionText ?? ''} profile="document" onClick={openFootnote} />
      <Popover
        open={Boolean(footnote)}
        anchorEl={link}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
        transformOrigin={{ vertical: 'top', horizontal: 'center' }}
        onClose={() => setLink(undefined)}
        slotProps={{ paper: { role: 'dialog', 'aria-label': footnote?.title } }}
      >
        <div dir="auto" style={{ maxWidth: 320, padding: 12 }}>
          <strong>{footnote?.title}:</strong> {footnote?.text}
        </div>
      </Popover>
    </>
  );
}

const readKey = (link?: HTMLAnchorElement) => link?.getAttribute('href')?.slice(1);

const Text = styled(SafeHtml)(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontWeight: 500,
  overflowWrap: 'anywhere',
  '& a': { color: theme.colors.primary },
}));
