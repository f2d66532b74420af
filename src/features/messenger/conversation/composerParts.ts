/*
 * Gives the message input its look and holds no behaviour. The buttons and the attachment icon
 * take their base from the shared round ones and spread `touchArea` first, so that their own
 * values win. With `newChannel`, the bar stacks its content in a column at the end edge.
 */
import styled from '@emotion/styled';
import { RoundIcon, RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { touchArea } from '../../../ui/theme/touchArea';

/** What the message input is made of: the bar under a conversation, its one row, and what stands in the row. */
export const ChatComposerBar = styled.div<{ newChannel?: boolean }>(({ theme, newChannel }) => ({
  padding: '10px 25px',
  borderTop: `1px solid ${theme.colors.divider}`,
  background: theme.colors.bgMain,
  ...(newChannel && { display: 'flex', flexDirection: 'column', alignItems: 'flex-end' }),
}));

export const ChatComposerForm = styled.form({ display: 'flex', alignItems: 'center' });

/**
 * Without block margins, the error adds no more height to the bar than its text needs.
 */
export const ChatComposerErrorText = styled(FormErrorText)({ marginBlock: 0 });

export const ChatComposerAttachSlot = styled.div({ paddingTop: 3 });

export const ChatComposerAttachIcon = styled(RoundIcon)(({ theme }) => ({
  ...touchArea,
  background: 'transparent',
  color: theme.colors.historyRecordDescription,
}));

export const ChatComposerIconButton = styled(RoundIconButton)(({ theme }) => ({
  ...touchArea,
  background: 'transparent',
  color: theme.colors.historyRecordDescription,
}));

/**
 * The auto margin takes the free space of the row and pushes the button to its end, in either
 * writing direction.
 */
export const ChatComposerSendButton = styled(RoundIconButton)(({ theme }) => ({
  ...touchArea,
  width: 35,
  height: 35,
  marginInlineStart: 'auto',
  background: 'transparent',
  color: theme.colors.tavrinCtaColor,
  '& svg': { width: '100%', height: '100%' },
}));
