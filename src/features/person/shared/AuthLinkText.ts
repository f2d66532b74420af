import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';

/** Words to press. They take the size of the text around them. */
export const UnderlinedText = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  color: theme.colors.tableCell,
  textDecoration: 'underline',
}));

/** The same in blue, where it has to stand out from its text. */
export const AuthLinkText = styled(UnderlinedText)(({ theme }) => ({ color: theme.colors.blue }));
