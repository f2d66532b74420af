import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';

/** Something to choose: its picture or colour, and its name. Rows are parted by lines. */
export const PickerRow = styled(PlainButton)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  minHeight: 52,
  padding: '8px 16px',
  color: theme.colors.darkTitle,
  textAlign: 'start',
  '& + &': { borderTop: `1px solid ${theme.colors.divider}` },
}));
