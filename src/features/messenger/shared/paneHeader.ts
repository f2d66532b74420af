/*
 * Holds the styled parts of the bars above an open conversation, an announcement or a form. The
 * identity takes the free width and the actions keep theirs, so a long title gives way before the
 * buttons do. The form's bar builds on the same header and only centres its content.
 */
import styled from '@emotion/styled';
import AvatarGroup from '@mui/material/AvatarGroup';
import { LOCKED, MessengerListHeaderActions } from './listPanel';

/** What stands above an open conversation or announcement. */
export const MessengerHeaderBar = styled.header(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: 'flex-start',
  gap: 8,
  padding: '10px 20px',
  borderBottom: `1px solid ${theme.colors.channelList}`,
  background: theme.colors.bgMain,
}));

/**
 * `minWidth: 0` lets it shrink below the width of its text, without which a long name would push
 * the actions out. While inert, it is blurred like locked content in the lists.
 */
export const MessengerHeaderIdentity = styled.div({
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  minWidth: 0,
  '&[inert]': LOCKED,
});

export const MessengerHeaderTexts = styled.div({
  flex: 1,
  minWidth: 0,
  textAlign: 'start',
  containerType: 'inline-size',
});

export const MessengerHeaderTitle = styled.h1(({ theme }) => ({
  ...theme.ellipsis,
  // A name in another script starts where the header does.
  textAlign: ['-webkit-match-parent', 'match-parent'],
  margin: 0,
  color: theme.colors.channelHeader,
  fontSize: theme.fontSize.postHeading,
  fontWeight: 500,
  '@container (max-width: 13ch)': theme.twoLines,
}));

export const MessengerHeaderSubtitle = styled.div(({ theme }) => ({
  ...theme.ellipsis,
  textAlign: ['-webkit-match-parent', 'match-parent'],
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.postText,
}));

export const MessengerHeaderActions = styled(MessengerListHeaderActions)({ flexShrink: 0, gap: 12 });

export const ClickableAvatarGroup = styled(AvatarGroup)({ cursor: 'pointer' });

/** What stands above a form: a new conversation, an announcement that is being written. */
export const ComposerHeaderBar = styled(MessengerHeaderBar)({ alignItems: 'center' });

export const ComposerHeaderTitle = styled.h1(({ theme }) => ({
  margin: 0,
  color: theme.colors.channelListHeader,
  fontSize: theme.fontSize.channelListHeader,
  fontWeight: 500,
}));
