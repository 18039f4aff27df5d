import styled from 'styled-components/native';

/** Holds labels, two a line. */
export const Highlight = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;
