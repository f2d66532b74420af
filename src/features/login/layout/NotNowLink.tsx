/*
 * A quiet text button, kept 44 pixels high so that a thumb can hit it.
 */
import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';

export const NotNowLink = styled(PlainButton)(({ theme }) => ({
  minHeight: 44,
  paddingInline: 16,
  color: theme.colors.tableCell,
  fontSize: '1rem',
  fontWeight: 500,
}));
