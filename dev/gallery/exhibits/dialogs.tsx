/*
 * Opens confirmation and full-screen dialogs from buttons and closes them again. Each opener owns
 * one open flag: its button sets the flag, and the dialog callbacks reset it. No callback does
 * anything else, so approving and cancelling have the same effect.
 */
import { useState } from 'react';
import { Button } from '../../../src/ui/buttons/Button';
import { ConfirmDialog, type ConfirmDialogProps } from '../../../src/ui/dialogs/ConfirmDialog';
import { FullScreenDialog } from '../../../src/ui/dialogs/FullScreenDialog';
import { Row } from './Row';

export const exhibits = {
  // Tell passes onCancel as undefined on purpose: an explicit undefined overrides the default
  // handler in Opener, while leaving the prop out would keep it. Close passes a function merely to
  // ask for an onClose; that function itself is never run.
  ConfirmDialog: () => (
    <Row>
      <Opener name="Ask" title="Delete this post?" description="Comments go with it." cancelText="Keep" />
      <Opener name="Warn" title="Delete this post?" approveText="Delete" approveButtonStyle="error" />
      <Opener name="Long" title="Donaudampfschifffahrtsgesellschaft?" approveText="Benachrichtigungen" />
      <Opener name="Tell" description="Your post is waiting for approval." onCancel={undefined} />
      <Opener name="Close" title="Leave the chat?" showTimesIcon onClose={() => undefined} />
    </Row>
  ),
  FullScreenDialog: DatesDialog,
};

function DatesDialog() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button outlined label="Choose dates" aria-haspopup="dialog" onClick={() => setIsOpen(true)} />
      <FullScreenDialog isOpen={isOpen} title="Select your dates" back={close} done={close}>
        <p>Any part of a form</p>
      </FullScreenDialog>
    </>
  );
}

/**
 * The order of the props matters. The default handlers come before the spread so that an exhibit
 * can replace them, while onClose and isOpen come after it and cannot be overridden.
 */
function Opener({ name, ...props }: { name: string } & Omit<ConfirmDialogProps, 'isOpen'>) {
  // An address ending in #Ask shows that dialog open as soon as the exhibit mounts. The hash is
  // read only then, so changing it later opens nothing, and two openers must not share a name.
  const [isOpen, setIsOpen] = useState(location.hash === `#${name}`);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button outlined label={name} aria-haspopup="dialog" onClick={() => setIsOpen(true)} />
      <ConfirmDialog
        onApprove={close}
        onCancel={close}
        {...props}
        onClose={props.onClose && close}
        isOpen={isOpen}
      />
    </>
  );
}
