import styled from 'styled-components/native';

export const PassportPicture = styled.Image`
  width: 296px;
  height: 148px;
`;
