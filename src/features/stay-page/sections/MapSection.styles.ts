import styled from 'styled-components/native';

export const MapBox = styled.View`
  width: 100%;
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
