/*
 * Lays out the confirm dialog for the console: an optional close mark and heading, the
 * description, and a footer with up to two buttons. It holds no state and passes presses on to the
 * handlers it is given. A part whose handler or text is missing is left out.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { Button } from '../buttons/Button';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { ConfirmQuestionIcon } from '../icons/ConfirmQuestionIcon';
import type { ConfirmPanelProps } from './ConfirmDialog';

/**
 * The description is drawn even when empty, because the dialog refers to its id, and without a
 * title takes its name from it. The close mark calls `onClose` through a wrapper, as the click
 * event would otherwise arrive as the reason. The approve button takes the focus, so Enter
 * approves at once.
 */
export function ConsoleConfirmPanel(props: ConfirmPanelProps) {
  const { t } = useTexts('global');
  return (
    <Panel>
      {props.showTimesIcon && props.onClose && (
        <CloseMark aria-label={t('close')} onClick={() => props.onClose?.()}>
          <CloseIcon size={28} />
        </CloseMark>
      )}
      {props.title && (
        <Heading>
          <ConfirmQuestionIcon />
          <Title id={props.titleId}>{props.title}</Title>
        </Heading>
      )}
      <Description id={props.descriptionId}>{props.description}</Description>
      {(props.onCancel || props.onApprove) && (
        <Footer>
          {props.onCancel && (
            <Button
              type="button"
              outlined
              label={props.cancelText}
              disabled={props.cancelDisabled}
              onClick={props.onCancel}
            />
          )}
          {props.onApprove && (
            <Button
              type="button"
              primary
              autoFocus
              label={props.approveText}
              disabled={props.approveDisabled}
              onClick={props.onApprove}
            />
          )}
        </Footer>
      )}
    </Panel>
  );
}

/**
 * Brings its own white background and corners, since the dialog's paper around it is transparent.
 */
const Panel = styled.div(({ theme }) => ({
  position: 'relative',
  width: 394,
  maxWidth: '100%',
  padding: 24,
  borderRadius: 8,
  background: '#fff',
  overflowWrap: 'anywhere',
  // A dialog stands outside the frame that sets the font of our screens on the console.
  fontFamily: theme.fontFamilies.primary,
}));

const CloseMark = styled(PlainButton)({
  position: 'absolute',
  insetInlineEnd: 8,
  top: 8,
  display: 'flex',
  padding: 4,
});

/**
 * The room at the end keeps a long title from running under the close mark, which lies over the
 * panel's corner and takes no space in the layout.
 */
const Heading = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  paddingInlineEnd: 32,
});

const Title = styled.h2(({ theme }) => ({ margin: 0, fontSize: 20, color: theme.colors.title }));

/**
 * The minimum height keeps the footer from moving up under a short text.
 */
const Description = styled.div(({ theme }) => ({
  minHeight: 100,
  paddingBlock: 16,
  color: theme.colors.textMain,
}));

const Footer = styled.div({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 });
