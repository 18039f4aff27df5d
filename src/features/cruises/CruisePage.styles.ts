import styled from 'styled-components/native';

export const BottomBarBlock = styled.View<{ $isShown: boolean }>`
  display: ${({ $isShown }) => ($isShown ? 'flex' : 'none')};
`;
