import { Image } from 'expo-image';
import styled from 'styled-components/native';

export const Frame = styled.Pressable`
  overflow: hidden;
  margin: 8px 8px 0;
  border-radius: 4px;
`;

export const Picture = styled(Image)`
  width: 100%;
  aspect-ratio: 3.184;
`;
