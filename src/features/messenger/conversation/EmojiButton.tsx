import { useRef, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { EmojiIcon } from '../../../ui/icons/EmojiIcon';
import { OnDemand } from '../../../ui/OnDemand';
import { ChatComposerIconButton } from './composerParts';

interface EmojiButtonProps {
  id?: string;
  onChoose: (emoji: string) => void;
}

export function EmojiButton({ id, onChoose }: EmojiButtonProps) {
  const { t } = useTexts('messenger');
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ChatComposerIconButton
        ref={button}
        id={id}
        type="button"
        size={36}
        iconSize={22}
        aria-label={t('add-emoji')}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => setIsOpen(true)}
      >
        <EmojiIcon />
      </ChatComposerIconButton>
      {isOpen && (
        <OnDemand load={loadPicker} onFailure={() => setIsOpen(false)}>
          {({ EmojiPopover }) => (
            <EmojiPopover
              findButton={() => button.current}
              onChoose={onChoose}
              onClose={() => setIsOpen(false)}
            />
          )}
        </OnDemand>
      )}
    </>
  );
}

const loadPicker = () => import('../../../ui/menus/EmojiPopover');
