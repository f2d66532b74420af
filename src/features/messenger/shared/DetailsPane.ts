import styled from '@emotion/styled';

/** The frame of what is open: the whole phone, and beside the list panel on the console. */
export const DetailsPane = styled.section(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  minHeight: 0,
  background: theme.colors.bgMain,
  ...(theme.isConsole && {
    width: 600,
    height: '80%',
    marginTop: 'auto',
    borderRadius: '8px 8px 0 0',
    overflow: 'hidden',
  }),
}));
