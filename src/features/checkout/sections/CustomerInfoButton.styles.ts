import styled from 'styled-components/native';

/** Keeps the button as wide as its label. */
export const ButtonWrap = styled.View`
  flex-direction: row;
`;
