import styled from 'styled-components/native';

export const Column = styled.View`
  overflow: hidden;
`;

export const Dash = styled.View`
  flex-shrink: 0;
`;
