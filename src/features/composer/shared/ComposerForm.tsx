import styled from '@emotion/styled';
import type { KeyboardEvent, ReactNode } from 'react';
import { ConnectionNotice } from '../../../ui/feedback/ConnectionNotice';
import { Loader } from '../../../ui/feedback/Loader';

interface ComposerFormProps {
  submit: () => void;
  /** Covers the form, which keeps what it holds. */
  isBusy: boolean;
  /** The form fills a pane that is there already, and is no card of its own. */
  isInPane?: boolean;
  children: ReactNode;
}

/** The page of a composer: the whole phone, or a card on the console. */
export function ComposerForm({ submit, isBusy, isInPane, children }: ComposerFormProps) {
  return (
    <Form
      noValidate
      data-card={!isInPane}
      onKeyDown={endLine}
      onSubmit={(event) => {
        event.preventDefault();
        submit();
      }}
    >
      <ConnectionNotice />
      <div inert={isBusy} style={{ display: 'contents' }}>
        {children}
      </div>
      {isBusy && <Loader />}
    </Form>
  );
}

/** Keeps "Enter" in a field from sending the form: people press it after the first option of a survey. */
function endLine(event: KeyboardEvent) {
  const isField = (event.target as Element).matches('input:not([type=file])');
  if (event.key === 'Enter' && isField) event.preventDefault();
}

const Form = styled.form(({ theme }) => ({
  flex: '1 0 auto',
  display: 'flex',
  flexDirection: 'column',
  background: theme.colors.bgMain,
  '&[data-card=true]': theme.isConsole && {
    flexGrow: 0,
    width: '100%',
    maxWidth: 750,
    margin: '20px auto',
    borderRadius: theme.dimensions.borderRadSettings,
    boxShadow: theme.shadow.post,
  },
  '&:has(> div > [data-scrolls=true])': { flex: '1 1 0', minHeight: 0 },
}));

/** What is written, above the settings. With `data-scrolls` it scrolls alone, and the settings stay in sight. */
export const ComposerBody = styled.div(({ theme }) => ({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  gap: 12,
  padding: '16px 20px',
  '&[data-scrolls=true]': {
    minHeight: 0,
    overflowY: 'auto',
    '& > *': { flexShrink: 0 },
    '& + *': { paddingTop: 8, borderRadius: 0, borderTop: `1px solid ${theme.colors.itemBorder}` },
  },
}));
