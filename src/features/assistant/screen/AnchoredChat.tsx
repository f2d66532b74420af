import styled from '@emotion/styled';
import Modal from '@mui/material/Modal';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { CopilotAvatarIcon } from '../shared/copilotIcons';
import { usePageWidth } from './usePageWidth';

interface AnchoredChatProps {
  /** Without one, the chat hangs from the middle of the page's top. */
  anchorEl?: Element | null;
  onClose: () => void;
  children: ReactNode;
}

const WIDTH = 415;
const EDGE = 8;

/** The assistant's face over its anchor, and below it the chat. Escape and a click beside it close it. */
export function AnchoredChat({ anchorEl, onClose, children }: AnchoredChatProps) {
  const { t } = useTexts('chatCopilot');
  const pageWidth = usePageWidth();
  const anchor = anchorEl?.getBoundingClientRect() ?? new DOMRect(0, 0, pageWidth, 0);
  const middle = anchor.left + anchor.width / 2;
  const centre = (width: number) => Math.max(EDGE, Math.min(middle - width / 2, pageWidth - width - EDGE));
  return (
    <Modal open onClose={onClose} style={{ zIndex: 19_000 }}>
      <Layer role="dialog" aria-label={t('copilot-title')}>
        <Face style={{ left: centre(40), top: Math.max(EDGE, anchor.top + anchor.height / 2 - 20) }}>
          <CopilotAvatarIcon />
        </Face>
        <Pointer style={{ left: centre(20), top: anchor.bottom + 8 }} />
        <Chat style={{ left: centre(WIDTH), top: anchor.bottom + 28 }}>{children}</Chat>
      </Layer>
    </Modal>
  );
}

const Layer = styled.div({
  position: 'absolute',
  inset: 0,
  outline: 0,
  // Beside the chat, clicks reach the backdrop.
  pointerEvents: 'none',
  '& > *': { position: 'absolute', pointerEvents: 'auto' },
});

const Face = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  width: 40,
  height: 40,
  borderRadius: '50%',
  background: '#fff',
}));

const Pointer = styled.div({
  width: 20,
  height: 20,
  background: '#fff',
  clipPath: 'polygon(50% 0, 100% 100%, 0 100%)',
});

const Chat = styled.div({ bottom: 14, width: WIDTH, maxWidth: '100vw' });
