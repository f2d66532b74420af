import type { ComponentType } from 'react';
import { OnDemand } from '../OnDemand';
import type { DialogProps } from './useOpenDialog';

interface NextDialogProps<Props, Answer> {
  load: () => Promise<ComponentType<Props & DialogProps<Answer>>>;
  props: Props;
}

/** Gets a dialog ready that the next tap may open: takes what `openDialog` will get then. It shows nothing. */
export const NextDialog = <Props extends object, Answer>({ load, props }: NextDialogProps<Props, Answer>) => (
  <OnDemand load={load} isOpen={false}>
    {(Dialog) => <Dialog {...props} isOpen close={() => {}} />}
  </OnDemand>
);
