/*
 * Sends messages to `showSnackbar` with a round close button. The button gets the key of its own
 * message through `action`; without a key, `closeSnackbar` would take away all of them.
 */
import styled from '@emotion/styled';
import type { SnackbarKey, VariantType } from 'notistack';
import { useCallback } from 'react';
import { i18n } from '../../i18n/i18n';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { touchArea } from '../theme/touchArea';
import { closeSnackbar, showSnackbar } from './showSnackbar';

/** Gives a function that shows a message with a button to close it. A preset message shows whatever the call says. */
export function useWarningSnackbar(presetMessage?: string) {
  // The function stays the same while the preset does, so effects may depend on it.
  return useCallback(
    (message?: string, variant: VariantType = 'warning') => {
      // An empty preset counts as none, and the call's message shows.
      showSnackbar(presetMessage || message, {
        variant,
        action: (key) => <CloseSnackbarButton snackbarKey={key} />,
      });
    },
    [presetMessage],
  );
}

function CloseSnackbarButton({ snackbarKey }: { snackbarKey: SnackbarKey }) {
  return (
    <Round aria-label={i18n.t('global:close')} onClick={() => closeSnackbar(snackbarKey)}>
      <CloseIcon color="currentColor" />
    </Round>
  );
}

const Round = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  width: 38,
  height: 38,
  borderRadius: '50%',
}));
