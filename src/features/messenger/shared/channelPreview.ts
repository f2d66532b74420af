import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { onHover } from '../../../ui/theme/onHover';

interface RowState {
  isCurrentChannel?: boolean;
  hidden?: boolean;
}

const isNoRowState = {
  shouldForwardProp: (name: string) => !['isCurrentChannel', 'hidden'].includes(name),
};

/** A row of the list panel: a conversation or an announcement. */
export const ChannelPreviewRow = styled(
  PlainButton,
  isNoRowState,
)<RowState>(({ theme, isCurrentChannel, hidden }) => ({
  display: hidden ? 'none' : 'flex',
  alignItems: 'center',
  width: '100%',
  minHeight: 64,
  padding: '10px 20px',
  borderBottom: `1px solid ${theme.colors.divider}`,
  background: isCurrentChannel ? theme.colors.currentChannel : theme.colors.bgMain,
  textAlign: 'start',
  ...onHover({ background: theme.colors.currentChannel }),
  '&:focus-visible': { outlineOffset: -3 },
}));

export const ChannelPreviewBody = styled.span({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  gap: 4,
  minWidth: 0,
  marginInlineStart: 15,
  containerType: 'inline-size',
});

/** With large letters, the time goes below the title. */
export const ChannelPreviewHeader = styled.span({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  alignItems: 'baseline',
  gap: '0 8px',
});

export const ChannelPreviewTitle = styled.span(({ theme }) => ({
  ...theme.ellipsis,
  // In letters: the phone may enlarge them without any other measure.
  flex: '1 1 20ch',
  // A name in another script starts where the row does.
  textAlign: ['-webkit-match-parent', 'match-parent'],
  color: theme.colors.channelListHeader,
  fontSize: theme.fontSize.menu,
  fontWeight: 500,
  '@container (max-width: 24ch)': theme.twoLines,
}));

export const ChannelPreviewTime = styled.span(({ theme }) => ({
  flexShrink: 0,
  color: theme.colors.lastMessage,
  fontSize: theme.fontSize.postComment,
  '&::first-letter': { textTransform: 'uppercase' },
  // `::first-letter` works in blocks only.
  display: 'inline-block',
}));

export const ChannelPreviewFooter = styled(ChannelPreviewHeader)({
  flexWrap: 'nowrap',
  alignItems: 'flex-end',
});

export const ChannelPreviewText = styled('span', {
  shouldForwardProp: (name) => name !== 'isFile' && name !== 'isEmpty',
})<{ isFile?: boolean; isEmpty?: boolean }>(({ theme, isFile, isEmpty }) => ({
  ...theme.ellipsis,
  flex: '1 1 200px',
  textAlign: ['-webkit-match-parent', 'match-parent'],
  color: isFile ? theme.colors.lastMessageFile : theme.colors.lastMessage,
  fontSize: theme.fontSize.postText,
  fontStyle: isEmpty ? 'italic' : undefined,
}));

/** The badge keeps its place while there is nothing to count. */
export const UnreadCountBadge = styled('span', {
  shouldForwardProp: (name) => name !== 'visible',
})<{ visible?: boolean }>(({ theme, visible }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  boxSizing: 'border-box',
  minWidth: '1.0625rem',
  height: '1.0625rem',
  padding: '0 4px',
  borderRadius: '1rem',
  background: theme.colors.unreadCount,
  // White on this orange can't be read.
  color: '#000',
  fontSize: theme.fontSize.unreadMessagesCount,
  visibility: visible ? 'visible' : 'hidden',
}));

export const UnreadDot = styled(UnreadCountBadge)({ minWidth: 8, width: 8, height: 8, padding: 0 });
