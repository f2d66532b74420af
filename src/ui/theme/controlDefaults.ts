import { ScreenLayer } from './ScreenLayer';

/** What the toolkit's controls are given when nobody says otherwise. The rest of their theme comes with the first one. */
export const controlDefaults = {
  MuiContainer: { defaultProps: { disableGutters: true } },
  MuiModal: { defaultProps: { component: ScreenLayer } },
  MuiPopper: { defaultProps: { slots: { root: ScreenLayer } } },
};
