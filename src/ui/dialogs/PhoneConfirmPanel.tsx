import styled from '@emotion/styled';
import { PlainButton } from '../buttons/PlainButton';
import type { ConfirmPanelProps } from './ConfirmDialog';

export function PhoneConfirmPanel(props: ConfirmPanelProps) {
  return (
    <Panel>
      <Content>
        {props.title && <Title id={props.titleId}>{props.title}</Title>}
        <Description id={props.descriptionId}>{props.description}</Description>
      </Content>
      <Footer>
        {props.onCancel && (
          <FooterButton disabled={props.cancelDisabled} onClick={props.onCancel}>
            {props.cancelText}
          </FooterButton>
        )}
        {props.onApprove && (
          <FooterButton
            disabled={props.approveDisabled}
            onClick={props.onApprove}
            isDangerous={props.approveButtonStyle === 'error'}
          >
            {props.approveText}
          </FooterButton>
        )}
      </Footer>
    </Panel>
  );
}

const Panel = styled.div({
  display: 'flex',
  flexDirection: 'column',
  width: 270,
  minHeight: 150,
  borderRadius: 5,
  overflow: 'hidden',
  background: '#fff',
  textAlign: 'center',
  overflowWrap: 'anywhere',
  hyphens: 'auto',
});

const Content = styled.div({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  gap: 8,
  padding: 16,
});

const Title = styled.h2(({ theme }) => ({ margin: 0, fontSize: '1rem', color: theme.colors.title }));

const Description = styled.div(({ theme }) => ({
  // The text gets more room for larger letters, but leaves the buttons in sight.
  maxHeight: 'max(300px, min(18.75rem, 100dvh - 200px))',
  overflowY: 'auto',
  fontSize: '0.875rem',
  color: theme.colors.textMain,
}));

/**
 * The lines between the buttons are the background, which shows in the gaps: so they are right whether the buttons
 * stand side by side or, when a text is long, one below the other.
 */
const Footer = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 1,
  paddingTop: 1,
  background: theme.colors.divider,
}));

const FooterButton = styled(PlainButton)<{ isDangerous?: boolean }>(({ theme, isDangerous }) => ({
  flex: 1,
  maxWidth: '100%',
  minHeight: 50,
  padding: 4,
  background: '#fff',
  color: isDangerous ? theme.colors.error : theme.colors.primary,
  fontSize: '1rem',
  // With `anywhere`, a word would break before its button goes below the other one.
  overflowWrap: 'break-word',
  '&:disabled': { color: theme.colors.textSecondary },
  // The panel would cut off a focus ring around the button.
  '&:focus-visible': { outlineOffset: -4 },
}));
