/*
 * Shows the rating buttons beside the caller's own content while the message still reads like the
 * draft and the assistant is neither asking nor busy.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { removeTags } from '../../../../ui/text/stripTags';
import type { ComposerFields } from '../composerFields';
import { CopilotRateButtons } from './CopilotRateButtons';
import type { WritingHelp } from './useWritingHelp';

interface DraftRatingProps {
  help: WritingHelp;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/**
 * Drops tags and line breaks, so setting a word in bold keeps the rating, while changing the word
 * hides it. Undefined counts as empty.
 */
const readText = (html = '') => removeTags(html).replaceAll('\n', '');

/** Asks what the author thinks of the draft, as long as nobody has changed its words. */
export function DraftRating({ help, children }: DraftRatingProps) {
  const { control } = useFormContext<ComposerFields>();
  const { draft } = help;
  // With no draft, an empty message would count as unchanged, which is why `draft` is checked as
  // well before the buttons are drawn.
  const isUnchanged = useWatch({
    control,
    name: 'message',
    compute: (html) => readText(html) === readText(draft?.html),
  });
  return (
    <Row>
      {draft && isUnchanged && !help.isAsking && !help.isBusy && (
        <CopilotRateButtons key={draft.html} help={help} draft={draft} />
      )}
      {children && <End>{children}</End>}
    </Row>
  );
}

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '8px 1rem',
  marginTop: theme.isConsole ? 8 : 0,
  '&:empty': { display: 'none' },
}));

/**
 * Its child may draw nothing, as the improve button does without a session id; the empty box is
 * hidden then.
 */
const End = styled.div({ marginInlineStart: 'auto', '&:empty': { display: 'none' } });
