import styled from '@emotion/styled';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronLeftIcon } from '../../../ui/icons/ChevronIcons';
import { FeedView, setFeedView } from '../state/feedSlice';

export const BACK_BUTTON_WIDTH = 48;

/** Lies over the start of the header, so that it works even when the card itself takes no taps. */
export function BackButton() {
  const { t } = useTexts('global');
  const dispatch = useStoreDispatch();
  const showList = () => dispatch(setFeedView(FeedView.Feed));
  return (
    <Arrow aria-label={t('back')} onClick={showList}>
      <ChevronLeftIcon color="currentColor" />
    </Arrow>
  );
}

const Arrow = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  zIndex: 1,
  gridArea: 'card',
  width: BACK_BUTTON_WIDTH,
  height: 63,
  color: theme.colors.primary,
}));
