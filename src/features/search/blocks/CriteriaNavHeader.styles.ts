import styled from 'styled-components/native';

/** Beside buttons the bar needs no margin of its own. */
export const SearchBarSlot = styled.View<{ $isAlone: boolean }>`
  align-self: stretch;
  padding-right: ${({ $isAlone }) => ($isAlone ? '16px' : '0px')};
`;
