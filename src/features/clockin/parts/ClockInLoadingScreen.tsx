/*
 * Fills the place of a screen with a centred spinner while its data is loading.
 */
import styled from '@emotion/styled';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';

export function ClockInLoadingScreen() {
  return (
    <Centre>
      <SizedSpinner />
    </Centre>
  );
}

const Centre = styled.div(({ theme }) => ({ ...theme.flexCenter, paddingBlock: '3rem' }));
