import styled from '@emotion/styled';

/** What a dialog about one employment holds, from its logo to its buttons. */
export const EmploymentDialogBody = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  padding: 16,
});

export const EmploymentDialogName = styled.h2(({ theme }) => ({
  margin: 0,
  color: theme.colors.title,
  fontSize: '1.125rem',
  fontWeight: 500,
  lineHeight: 1.3,
  overflowWrap: 'anywhere',
  textAlign: 'center',
}));

export const EmploymentHint = styled.p(({ theme }) => ({
  margin: 0,
  maxWidth: 300,
  color: theme.colors.historyRecordDescription,
  fontSize: '1rem',
  lineHeight: 1.4,
  textAlign: 'center',
  textWrap: 'balance',
}));

/** Says when something can be sent again. */
export const ResendHint = styled(EmploymentHint)({ fontSize: '0.75rem' });
