import { useRef, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { Icon } from '../../../ui/icons/Icon';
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
        <Icon>
          <path d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18M8.5 14.5a4 4 0 0 0 7 0M9 9.5h.01M15 9.5h.01" />
        </Icon>
      </ChatComposerIconButton>
      {isOpen && (
        <OnDemand load={loadPicker}>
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

const loadPicker = () => import('./EmojiPopover');
