import styled from 'styled-components/native';

export const Button = styled.TouchableOpacity`
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
`;

export const BadgeBox = styled.View`
  position: absolute;
  top: 4px;
  right: 4px;
`;

/** The buttons at the right end of a search header. */
export const RightButtonWrapper = styled.View<{ isFromProperty?: boolean }>`
  flex-direction: row;
  margin: ${({ isFromProperty = false }) => (isFromProperty ? '4px' : '8px')};
`;
