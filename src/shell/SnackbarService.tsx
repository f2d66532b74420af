import styled from '@emotion/styled';
import {
  type CustomContentProps,
  MaterialDesignContent,
  SnackbarContent,
  SnackbarProvider,
  useSnackbar,
} from 'notistack';
import { forwardRef, type ReactNode, useLayoutEffect, useState } from 'react';
import { useTexts } from '../i18n/useTexts';
import { PlainButton } from '../ui/buttons/PlainButton';
import { hostSnackbars } from '../ui/feedback/showSnackbar';
import { lineUpSnackbars, MOST_SNACKBARS } from '../ui/feedback/snackbarLine';
import { CloseIcon } from '../ui/icons/CloseIcon';
import { WarningIcon } from '../ui/icons/WarningIcon';
import { fontFamilies } from '../ui/theme/tokens';
import { touchArea } from '../ui/theme/touchArea';

declare module 'notistack' {
  interface VariantOverrides {
    customInfo: true;
  }
}

/**
 * Messages show at the top of the screen, and each only once at a time. An open dialog hides the rest of the page from
 * screen readers, but a slot can't be hidden: a message about what the dialog has done is read out from there.
 */
export function SnackbarService({ children }: { children?: ReactNode }) {
  const [place] = useState(() => document.createElement('slot'));
  useLayoutEffect(() => {
    document.body.append(place);
    return () => place.remove();
  }, [place]);
  return (
    <SnackbarProvider domRoot={place} maxSnack={MOST_SNACKBARS} anchorOrigin={TOP} Components={VARIANTS}>
      <SnackbarHost />
      {children}
    </SnackbarProvider>
  );
}

function SnackbarHost() {
  const host = useSnackbar();
  // Made once, not in the effect, which may run twice: it knows which messages are on the screen.
  const [line] = useState(() => lineUpSnackbars(host));
  useLayoutEffect(() => hostSnackbars(line), [line]);
  return null;
}

/** A calm note that stays until it is closed or its time is up. */
const CustomInfoSnackbar = forwardRef<HTMLDivElement, CustomContentProps>(function CustomInfoSnackbar(
  { id, message, style, className },
  ref,
) {
  const { t } = useTexts('global');
  const { closeSnackbar } = useSnackbar();
  return (
    <SnackbarContent ref={ref} role="status" style={style} className={className}>
      <Row>
        <WarningIcon size={15} />
        <span>{message}</span>
        <CloseButton aria-label={t('close')} onClick={() => closeSnackbar(id)}>
          <CloseIcon size={15} />
        </CloseButton>
      </Row>
    </SnackbarContent>
  );
});

const Row = styled.div`
  display: flex;
  align-items: center;
  padding: 10px;
  padding-inline-start: 20px;
  border-radius: 4px;
  background: #eaf8f8;
  font-family: ${fontFamilies.primary};
  font-size: 0.875rem;

  svg {
    flex-shrink: 0;
  }

  span {
    margin-inline: 15px 5px;
  }
`;

const CloseButton = styled(PlainButton)({ ...touchArea, display: 'flex', padding: 10 });

/** However long the message is, its buttons stay beside it. The console's own page has another font. */
const MessageSnackbar = styled(MaterialDesignContent)`
  &.notistack-MuiContent {
    flex-wrap: nowrap;
    font-family: ${fontFamilies.primary};
    overflow-wrap: anywhere;
  }

  & > div + div {
    margin-inline: auto -8px;
    padding-inline: 16px 0;
  }
`;

const WarningSnackbar = styled(MessageSnackbar)`
  &.notistack-MuiContent-warning {
    z-index: 9999;
    width: fit-content;
    margin-inline: auto;
    border: 1px solid #ffbb56;
    background: #fff3e0;
    /* Text in the amber of the border would be too pale to read. */
    color: #7a4a00;
  }
`;

const TOP = { vertical: 'top', horizontal: 'center' } as const;

const VARIANTS = {
  default: MessageSnackbar,
  success: MessageSnackbar,
  info: MessageSnackbar,
  warning: WarningSnackbar,
  error: MessageSnackbar,
  customInfo: CustomInfoSnackbar,
};
