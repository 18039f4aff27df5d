import styled from 'styled-components/native';

import type { ButtonType } from './buttonLook';

type Size = 'small' | 'medium' | 'large';

const HEIGHT = { small: 32, medium: 40, large: 48 };
const PADDING = { small: [6, 16], medium: [8, 20], large: [12, 24] } as const;
const PURE_ICON_PADDING = { small: 4, medium: 8, large: 12 };

// An outline takes its border out of the padding, so buttons of all types have the same outer size.
function getPadding(size: Size, isPureIcon: boolean, border: number) {
  if (isPureIcon) return `${PURE_ICON_PADDING[size] - border}px`;
  const [vertical, horizontal] = PADDING[size];
  return `${vertical - border}px ${horizontal - border}px`;
}

type BackgroundProps = {
  $type: ButtonType;
  $size: Size;
  $shape: 'rounded' | 'pill';
  $isPureIcon: boolean;
  $isFluid: boolean;
  $isDisabled: boolean;
  $color: string;
  $borderColor: string;
};

export const Background = styled.Pressable<BackgroundProps>`
  align-items: center;
  justify-content: center;
  align-self: center;
  width: ${({ $isFluid }) => ($isFluid ? '100%' : 'auto')};
  max-width: 100%;
  min-height: ${({ $size }) => HEIGHT[$size]}px;
  padding: ${({ $size, $isPureIcon, $type }) => getPadding($size, $isPureIcon, $type === 'outline' ? 1 : 0)};
  border-width: ${({ $type }) => ($type === 'outline' ? '1px' : '0px')};
  border-color: ${({ $borderColor }) => $borderColor};
  border-radius: ${({ $shape, $size }) => ($shape === 'pill' ? HEIGHT[$size] / 2 : 4)}px;
  background-color: ${({ $color }) => $color};
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.48 : 1)};
`;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Label = styled.Text<{ $size: Size; $color: string }>`
  flex-shrink: 1;
  font-size: ${({ $size }) => ($size === 'small' ? '14px' : '16px')};
  line-height: ${({ $size }) => ($size === 'small' ? '20px' : '24px')};
  font-weight: 500;
  color: ${({ $color }) => $color};
`;
