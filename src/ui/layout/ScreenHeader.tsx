import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { ChevronLeftIcon } from '../icons/ChevronIcons';
import { CloseIcon } from '../icons/CloseIcon';
import { coverTap } from '../navigation/guardTaps';

export interface ScreenHeaderProps {
  title: string;
  titleId?: string;
  /** The buttons `back`, `close` and `done` show only where they are given. */
  back?: () => void;
  close?: () => void;
  done?: () => void;
  /** "Done" without one. */
  doneText?: string;
  /** Turns all buttons off, while something is being saved. */
  disabled?: boolean;
}

/** The bar on top of a page or a dialog that fills the phone. */
export function ScreenHeader({ title, titleId, back, close, done, doneText, disabled }: ScreenHeaderProps) {
  const { t } = useTexts('global');
  return (
    <Bar>
      <Side>
        {back && (
          <BarButton aria-label={t('back')} disabled={disabled} onClick={leaveBy(back)}>
            <ChevronLeftIcon color="currentColor" />
          </BarButton>
        )}
        {close && (
          <BarButton aria-label={t('close')} disabled={disabled} onClick={leaveBy(close)}>
            <CloseIcon size={24} color="currentColor" />
          </BarButton>
        )}
      </Side>
      <Title id={titleId}>{title}</Title>
      <Side style={{ justifyContent: 'flex-end' }}>
        {done && (
          <BarButton disabled={disabled} onClick={leaveBy(done)}>
            {doneText ?? t('done')}
          </BarButton>
        )}
      </Side>
    </Bar>
  );
}

const leaveBy = (leave: () => void) => () => {
  coverTap();
  leave();
};

const Bar = styled.header(({ theme }) => ({
  display: 'grid',
  // The title stands in the middle of the screen for as long as it fits there.
  gridTemplateColumns: 'minmax(max-content, 1fr) auto minmax(max-content, 1fr)',
  alignItems: 'center',
  gap: 4,
  minHeight: 52,
  padding: '4px 8px',
  borderBottom: `1px solid ${theme.colors.divider}`,
  background: theme.colors.bgMain,
}));

const Side = styled.div({ display: 'flex' });

const BarButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  minWidth: 44,
  minHeight: 44,
  color: theme.colors.primary,
  fontWeight: 500,
  '&:disabled': { opacity: 0.5 },
}));

const Title = styled.h1(({ theme }) => ({
  margin: 0,
  color: theme.colors.title,
  fontSize: '1.0625rem',
  textAlign: 'center',
  overflowWrap: 'anywhere',
}));
