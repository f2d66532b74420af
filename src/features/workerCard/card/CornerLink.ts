import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';

/** A link beside the label of a field. */
export const CornerLink = styled(PlainButton)({
  ...touchArea,
  color: '#2a6cb0',
  fontSize: `${10 / 14}rem`,
});
