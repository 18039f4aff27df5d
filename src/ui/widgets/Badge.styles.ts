import styled from 'styled-components/native';

export const Wrapper = styled.View<{ $isDanger: boolean; $isDot: boolean }>`
  min-width: ${({ $isDot }) => ($isDot ? '8px' : '16px')};
  min-height: 8px;
  border-radius: 8px;
  background-color: ${({ $isDanger }) => ($isDanger ? '#f4511e' : '#055885')};
`;

export const Content = styled.Text`
  padding: 0 4px;
  font-size: 12px;
  line-height: 16px;
  font-weight: 400;
  text-align: center;
  color: #ffffff;
`;
