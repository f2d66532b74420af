import styled from '@emotion/styled';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { onHover } from '../../../ui/theme/onHover';
import { touchArea } from '../../../ui/theme/touchArea';

/**
 * What the worker can do next, as wide as the page. It looks like the toolkit's round button, which would hold up the
 * first drawing.
 */
export const WideButton = styled(PlainButton)({
  ...touchArea,
  minHeight: 40,
  padding: '4px 36px',
  borderRadius: 33,
  background: '#242365',
  color: '#fff',
  fontWeight: 500,
  lineHeight: 1.2,
  '&:lang(en)': { textTransform: 'capitalize' },
  ...onHover({ background: '#1e1d53' }),
  '&:disabled': { background: '#242365', opacity: 0.5 },
});

export const OutlinedWideButton = styled(WideButton)({
  border: '2px solid #242365',
  background: '#fff',
  color: '#242365',
  ...onHover({ background: '#e9e9f0' }),
});
