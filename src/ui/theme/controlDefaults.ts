import { ScreenLayer } from './ScreenLayer';

/** The props that the toolkit's controls have from the start. The rest of their theme comes with the first control. */
export const controlDefaults = {
  MuiContainer: { defaultProps: { disableGutters: true } },
  MuiModal: { defaultProps: { component: ScreenLayer } },
  MuiPopper: { defaultProps: { slots: { root: ScreenLayer } } },
};
