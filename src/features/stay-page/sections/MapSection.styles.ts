import { Dimensions } from 'react-native';
import styled from 'styled-components/native';

const MAP_WIDTH = Math.max(200, Dimensions.get('window').width - 32);

export const MapBox = styled.View`
  width: ${MAP_WIDTH}px;
  height: 160px;
  overflow: hidden;
  border-radius: 4px;
`;

/** Takes the touches that the map would. */
export const MapCover = styled.Pressable`
  position: absolute;
  top: 0px;
  left: 0px;
  z-index: 1;
  width: 100%;
  height: 100%;
`;
