import styled, { css } from 'styled-components/native';

import { isAndroid } from '@/core/config';
import { colors } from '@/ui/tokens';

export const Band = styled.View<{ $topPadding: number; $isTransparent: boolean; $hasShadow: boolean }>`
  padding-top: ${({ $topPadding }) => $topPadding}px;
  background-color: ${({ $isTransparent }) => ($isTransparent ? 'transparent' : '#1EA1D6')};
  elevation: ${({ $hasShadow }) => ($hasShadow && isAndroid ? 2 : 0)};
`;

export const Wrapper = styled.View<{ $hasGrabber: boolean }>`
  background-color: ${({ $hasGrabber }) => ($hasGrabber ? colors.neutral[0] : 'transparent')};
`;

export const GrabberWrapper = styled.View`
  align-items: center;
  padding-top: 8px;
`;

export const Grabber = styled.View`
  width: 40px;
  height: 4px;
  border-radius: 4px;
  background-color: ${colors.neutral[5]};
`;

type HeaderContentProps = {
  $height: number;
  $topMargin: number;
  $isFromProperty: boolean;
  $hasShadow: boolean;
  $hasLine: boolean;
};

export const HeaderContent = styled.View<HeaderContentProps>`
  flex-direction: row;
  justify-content: space-between;
  height: ${({ $height }) => $height}px;
  margin-top: ${({ $topMargin }) => $topMargin}px;
  padding-left: ${({ $isFromProperty }) => ($isFromProperty ? '8px' : '4px')};
  background-color: ${colors.neutral[0]};
  ${({ $hasShadow }) =>
    $hasShadow &&
    css`
      shadow-offset: 0px 1px;
      shadow-opacity: 0.9;
      shadow-radius: 2px;
      shadow-color: rgba(0, 0, 0, 0.16);
    `}
  ${({ $hasLine }) =>
    $hasLine &&
    css`
      border-bottom-width: 1px;
      border-bottom-color: ${colors.neutral[3]};
    `}
`;

export const LeftButtonWrap = styled.View`
  justify-content: center;
  width: 48px;
  margin-right: 8px;
`;

export const LeftButton = styled.TouchableOpacity`
  width: 48px;
  padding: 12px;
`;

export const Chevron = styled.Image`
  width: 24px;
  height: 24px;
`;

export const HeaderTitleWrap = styled.View<{ $isCentered: boolean; $hasSideMargins: boolean }>`
  flex: 1;
  justify-content: center;
  align-items: ${({ $isCentered }) => ($isCentered ? 'center' : 'flex-start')};
  margin: 0 ${({ $hasSideMargins }) => ($hasSideMargins ? '16px' : '0px')};
`;

export const Title = styled.Text`
  font-size: 18px;
  line-height: 24px;
  font-weight: 500;
  color: #131d38;
`;

export const RightButtonWrap = styled.View`
  justify-content: center;
  align-items: flex-end;
  min-width: 60px;
`;
