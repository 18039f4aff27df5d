/*
 * Lets the two lines share equally the width the text leaves.
 */
import styled from 'styled-components/native';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Line = styled.View`
  flex: 1;
`;

export const Text = styled.Text``;
