import styled from 'styled-components/native';

/** Keeps the button as wide as its label. */
export const Wrapper = styled.View`
  flex-direction: row;
`;
