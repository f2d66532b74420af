import type { VariantType } from 'notistack';
import { useCallback } from 'react';
import { i18n } from '../../i18n/i18n';
import { showSnackbar } from './showSnackbar';

/** Shows a message; without a text it says that it worked, or that it didn't. */
export function useSnackbarMessage(autoHideMs?: number) {
  return useCallback(
    (variant: VariantType, message?: string) => {
      const standardKey = variant === 'success' ? 'global:success' : 'global:something-went-wrong';
      showSnackbar(message || i18n.t(standardKey), { variant, autoHideDuration: autoHideMs });
    },
    [autoHideMs],
  );
}
