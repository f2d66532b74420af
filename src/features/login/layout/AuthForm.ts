import styled from '@emotion/styled';

export const AuthForm = styled.form({ display: 'grid', gap: 10, width: '100%' });
