import styled from 'styled-components/native';

export const Labels = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;
