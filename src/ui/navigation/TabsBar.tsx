import Tab from '@mui/material/Tab';
import Tabs from '@mui/material/Tabs';
import type { ReactElement } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { tokens } from '../theme/tokens';

export interface TabEntry<Value> {
  id?: string;
  label: string;
  value: Value;
  icon?: ReactElement;
  /** A dot at the label: there are new messages. */
  showBadge?: boolean;
}

interface TabsBarProps<Value> {
  /** What the tabs switch, for screen readers. */
  label?: string;
  tab: Value;
  onChange: (tab: Value) => void;
  tabs: TabEntry<Value>[];
  disabled?: boolean;
  /** Shares the width out evenly, as far as the words allow. */
  fullWidth?: boolean;
  /** One below the other. */
  vertical?: boolean;
}

/** More tabs than fit scroll sideways. */
export function TabsBar<Value extends string | number>({
  label,
  tab,
  onChange,
  tabs,
  disabled,
  fullWidth,
  vertical,
}: TabsBarProps<Value>) {
  const { t } = useTexts('global');
  return (
    <Tabs
      aria-label={label}
      // The chosen tab may be one that this person is not offered.
      value={tabs.some(({ value }) => value === tab) && tab}
      onChange={(_event, value: Value) => onChange(value)}
      variant="scrollable"
      scrollButtons={false}
      orientation={vertical ? 'vertical' : 'horizontal'}
      sx={fullWidth ? FULL_BAR : BAR}
    >
      {tabs.map(({ id, value, icon, showBadge, label: text }) => (
        <Tab
          key={value}
          id={id}
          value={value}
          disabled={disabled}
          aria-description={showBadge ? t('new-message-arrived') : undefined}
          icon={icon}
          iconPosition="start"
          label={<span data-new={showBadge}>{text}</span>}
        />
      ))}
    </Tabs>
  );
}

const BAR = {
  minHeight: 44,
  '& .MuiTabs-indicator': { height: 3, pointerEvents: 'none', backgroundColor: tokens.colors.tavrinCtaColor },
  '& .MuiTab-root': {
    minWidth: 0,
    minHeight: 44,
    padding: '8px 16px',
    color: tokens.colors.tableCell,
    fontFamily: tokens.fontFamilies.secondary,
    fontSize: '0.875rem',
    textTransform: 'none',
    '&.Mui-selected': { color: tokens.colors.tavrinCtaColor },
    overflowWrap: 'break-word',
    '&:focus-visible': { outlineOffset: -4 },
  },
  '& [data-new=true]::after': {
    content: '""',
    position: 'absolute',
    width: 8,
    height: 8,
    marginInlineStart: '2px',
    borderRadius: '50%',
    backgroundColor: tokens.colors.unreadCount,
  },
};

const FULL_BAR = {
  ...BAR,
  '& .MuiTab-root': { ...BAR['& .MuiTab-root'], flex: '1 0 0', minWidth: 'min-content', maxWidth: 'none' },
};
