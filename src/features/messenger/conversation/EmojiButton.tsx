/*
 * Shows a button that opens the emoji popover and passes what is chosen to the parent. The
 * popover's code is loaded when it is first opened, and a failure to load closes it again.
 */
import { useTexts } from '../../../i18n/useTexts';
import { EmojiIcon } from '../../../ui/icons/EmojiIcon';
import { usePopover } from '../../../ui/menus/usePopover';
import { OnDemand } from '../../../ui/OnDemand';
import { ChatComposerIconButton } from './composerParts';

interface EmojiButtonProps {
  id?: string;
  onChoose: (emoji: string) => void;
}

export function EmojiButton({ id, onChoose }: EmojiButtonProps) {
  const { t } = useTexts('messenger');
  const { isOpen, button, place } = usePopover();
  return (
    <>
      <ChatComposerIconButton {...button} id={id} size={36} iconSize={22} aria-label={t('add-emoji')}>
        <EmojiIcon />
      </ChatComposerIconButton>
      {isOpen && (
        <OnDemand load={loadPicker} onFailure={place.close}>
          {({ EmojiPopover }) => <EmojiPopover {...place} onChoose={onChoose} />}
        </OnDemand>
      )}
    </>
  );
}

/**
 * A function, so that the import starts when it is called and not with this module. Defined
 * outside the component, it also stays the same from render to render.
 */
const loadPicker = () => import('../../../ui/menus/EmojiPopover');
