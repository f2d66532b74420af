import styled from '@emotion/styled';

/** Grows with its text up to half the screen, and scrolls from there on. */
export const EditorFrame = styled.div({
  display: 'flex',
  flexDirection: 'column',
  maxHeight: '50vh',
  // Not sideways: in WebKit, a toolbar as wide as the frame could be pushed aside, and the text with it.
  overflow: 'hidden auto',
});

/** The text, and over it the placeholder as long as there is none. */
export const EditorField = styled.div({
  flex: 1,
  display: 'grid',
  '& > *': { gridArea: '1 / 1', minWidth: 0 },
  '& > :not(:first-of-type)': { pointerEvents: 'none' },
});

export const Placeholder = styled.div(({ theme }) => ({ color: theme.colors.historyRecordDescription }));

const LIST_LEVELS = [0, 1, 2, 3, 4];
const LIST_INDENT = 40;

/** In the editor, lists aren't nested: each item is a block like any other. So each level has a counter of its own. */
const resetCounters = (levels: number[]) => levels.map((level) => `item-${level}`).join(' ') || 'none';

const listLevels = LIST_LEVELS.map((level) => ({
  [`& [data-depth="${level}"]`]: {
    marginInlineStart: LIST_INDENT * (level + 1),
    counterReset: resetCounters(LIST_LEVELS.slice(level)),
  },
  [`& [data-list="ol"][data-depth="${level}"]`]: {
    counterReset: resetCounters(LIST_LEVELS.slice(level + 1)),
    counterIncrement: `item-${level}`,
    '&::before': { content: `counter(item-${level}) "."` },
  },
}));

/** Holds the editable element. */
export const EditorArea = styled.div<{ hasMentions: boolean }>(({ hasMentions }) => [
  {
    '& > *': {
      height: '100%',
      // The frame around the editor shows the focus.
      '&, &:focus-visible': { outline: 'none' },
      overflowWrap: 'anywhere',
      whiteSpace: 'break-spaces',
      '&[contenteditable="false"]': { cursor: 'not-allowed' },
    },
    // Blocks are as far apart as in the post that the text becomes, and each runs in the direction of its language.
    '& > * > *': {
      margin: 0,
      unicodeBidi: 'plaintext',
      counterReset: resetCounters(LIST_LEVELS),
      '& + *': { marginBlockStart: '1em' },
    },
    '& [data-list] + [data-list]': { marginBlockStart: 0 },
    '& [data-list]': {
      position: 'relative',
      '&::before': {
        content: '"•"',
        position: 'absolute',
        insetInlineEnd: '100%',
        marginInlineEnd: 8,
        whiteSpace: 'nowrap',
      },
    },
  },
  ...listLevels,
  hasMentions && {
    '& [data-id]': { padding: '1px 2px', borderRadius: 2, background: '#f0fbff', color: '#1236ff' },
  },
]);
