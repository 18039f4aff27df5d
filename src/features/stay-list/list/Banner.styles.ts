import { Image } from 'expo-image';
import { Dimensions } from 'react-native';
import styled from 'styled-components/native';

const width = Dimensions.get('window').width - 16;

export const Frame = styled.Pressable`
  overflow: hidden;
  margin: 8px 8px 0;
  border-radius: 4px;
`;

export const Picture = styled(Image)`
  width: ${width}px;
  height: ${(width * 125) / 398}px;
`;
