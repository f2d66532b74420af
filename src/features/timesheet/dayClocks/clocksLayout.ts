import type { Theme } from '../../../ui/theme/theme';

/** Below this width the cells of a clock stand in two or three lines. */
const NARROW = '@media (max-width: 760px)';

/** A table where there is room for one. */
export const clocksLayout = ({ theme }: { theme: Theme }) =>
  ({
    width: '100%',
    borderCollapse: 'collapse',
    color: theme.colors.darkTitle,
    fontSize: '0.9rem',
    '& th': {
      padding: '0 8px 8px',
      color: '#6b6e72',
      fontSize: '0.75rem',
      fontWeight: 400,
      textAlign: 'start',
    },
    '& td': { padding: '4px 8px' },
    '& td[data-cell=mark]': { position: 'relative', width: 28, padding: 0, textAlign: 'center' },
    '& td[data-cell=time]': { width: 136 },
    // The text of a time may break but not be cut: of an hour that comes twice, its end tells which one it is.
    '& td[data-cell=time] .MuiSelect-select': { whiteSpace: 'normal' },
    '& td[data-cell=action]': { width: 44 },
    '& tr[data-begins=true] td': { paddingTop: 24 },
    '& tr[data-deleted=true]': { color: 'rgba(0, 0, 0, 0.6)' },
    [NARROW]: {
      '&, & tbody': { display: 'block' },
      '& thead': { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' },
      '& tr': {
        position: 'relative',
        display: 'flex',
        flexWrap: 'wrap',
        alignItems: 'center',
        padding: '6px 0',
        paddingInlineStart: 34,
      },
      '& tr[data-begins=true]': { paddingTop: 24 },
      '& td': { flex: '1 0 100%', padding: 4 },
      '& tr[data-begins=true] td': { paddingTop: 4 },
      '& td:empty': { display: 'none' },
      '& td[data-cell=mark]': { position: 'absolute', insetBlock: 0, insetInlineStart: 0, width: 30 },
      // The type stands beside the time where it fits, and otherwise in a line of its own, or in two.
      '& td[data-cell=type]': { flex: '1 0 auto', minWidth: '14ch', maxWidth: '100%' },
      '& td[data-cell=type] .MuiSelect-select': { whiteSpace: 'normal' },
      '& td[data-cell=time]': { flex: '0 0 min(17ch, 100% - 52px)' },
      // The menu stands in one line with the time, which keeps the room for it.
      '& tr:has([data-cell=action]) td[data-cell=time]': { marginInlineEnd: 52 },
      '& td[data-cell=action]': { flex: 'none', width: 52, marginInlineStart: -52 },
      '& td[data-cell=schedule]': { order: 1, color: theme.colors.tableCell },
      '& td[data-cell=schedule]::before': { content: 'attr(data-title) " "' },
      '& td[data-cell=location], & td[data-cell=role]': { order: 2 },
    },
  }) as const;
