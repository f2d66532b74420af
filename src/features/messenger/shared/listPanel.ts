import styled from '@emotion/styled';
import { Button } from '../../../ui/buttons/Button';

/** The panel with the lists: the whole phone, and beside the open conversation on the console. */
export const MessengerListPanel = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  minHeight: 0,
  background: theme.colors.bgMain,
  ...(theme.isConsole && {
    position: 'relative',
    insetInlineStart: 25,
    flexShrink: 0,
    width: 415,
    height: 'calc(100% - 30px)',
    borderRadius: '8px 8px 0 0',
  }),
}));

/** Points from the panel of the console to what opened it. */
export const MessengerListArrow = styled.div({
  position: 'absolute',
  top: -20,
  insetInlineStart: 250,
  borderInline: '12px solid transparent',
  borderBottom: '20px solid white',
});

export const MessengerListHeader = styled.header(({ theme }) => ({
  borderBottom: `1px solid ${theme.colors.divider}`,
}));

export const MessengerListHeaderRow = styled.div({
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: 'center',
  paddingBlock: 4,
  paddingInline: '20px 8px',
});

export const MessengerListTitle = styled.h1(({ theme }) => ({
  margin: 0,
  color: theme.colors.channelListHeader,
  fontSize: theme.fontSize.channelListHeader,
  fontWeight: 500,
}));

export const MessengerListHeaderActions = styled.div({ display: 'flex', alignItems: 'center' });

export const MessengerSearchBar = styled.div(({ theme }) => ({
  padding: '10px 20px',
  borderBottom: `1px solid ${theme.colors.divider}`,
  background: '#fafafa',
}));

export const MessengerCreateButton = styled(Button)({
  position: 'relative',
  width: '100%',
  minHeight: 44,
  marginTop: 10,
  '& svg': { position: 'absolute', insetInlineEnd: 12.5, width: 17, height: 17 },
});

/** Content that may not be read now. */
export const LOCKED = { filter: 'blur(14px)', pointerEvents: 'none' } as const;

/** The part of the panel that scrolls. What may not be read now is `inert`. */
export const MessengerListScroll = styled.div({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  minHeight: 0,
  overflowY: 'auto',
  '&[inert]': LOCKED,
});
