import styled from '@emotion/styled';

/** What can be added to a text, and the row of its settings. */
export const SettingsBar = styled.section(({ theme }) => ({
  paddingBottom: 'calc(8px + env(safe-area-inset-bottom))',
  borderRadius: `${theme.dimensions.borderRadSettings} ${theme.dimensions.borderRadSettings} 0 0`,
  boxShadow: theme.isConsole ? undefined : theme.shadow.newPostSettings,
}));

export const SettingsRow = styled.div({ display: 'flex', flexWrap: 'wrap', gap: 4, padding: '8px 12px' });
