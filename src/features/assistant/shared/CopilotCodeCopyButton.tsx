/*
 * Copies a piece of code without the white space around it, and says so on the button for five
 * seconds.
 */
import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { CopyIcon } from './copilotIcons';

const COPIED_MS = 5000;

export function CopilotCodeCopyButton({ text }: { text: string }) {
  const { t } = useTexts('chatCopilot');
  const [isCopied, setIsCopied] = useState(false);
  // The time runs from the press that turned `isCopied` on: another one after two seconds changes
  // no state, so the label still goes back three seconds later.
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), COPIED_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);
  // When the browser refuses the write, the label simply stays as it is.
  const copy = () =>
    navigator.clipboard.writeText(text.trim()).then(
      () => setIsCopied(true),
      () => undefined,
    );
  return (
    <CopyButton className="copy-btn-wrapper" onClick={copy}>
      <CopyIcon size={11} />
      <span className={isCopied ? 'copied-text' : 'copy-text'} aria-live="polite">
        {isCopied ? t('copied') : t('copy')}
      </span>
    </CopyButton>
  );
}

/**
 * The button is at least 44 pixels high to press, but margins of -12 above and below leave it only
 * 20 in the layout.
 */
const CopyButton = styled(PlainButton)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  minHeight: 44,
  marginBlock: -12,
  marginInlineStart: 'auto',
  fontFamily: theme.fontFamilies.primary,
  fontSize: '0.75rem',
}));
