import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { BnbTag } from '../BnbTag';
import { PriceInfo } from '../PriceInfo';

export const Wrapper = styled.View<{ $isFromPropertyFirst: boolean }>`
  margin: ${({ $isFromPropertyFirst }) => ($isFromPropertyFirst ? 8 : 0)}px 8px 8px;
  border: 0.5px solid ${colors.neutral[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  elevation: 1;
`;

export const Touchable = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#dcf1fa' })`
  border-radius: 4px;
`;

export const InnerWrapper = styled.View`
  overflow: hidden;
  border-radius: 4px;
`;

export const ImageBlock = styled.View``;

export const imageStyle = { width: '100%', height: 144 } as const;

export const StyledBnbTag = styled(BnbTag)`
  position: absolute;
  top: 8px;
  right: 8px;
`;

export const LeftFloatTag = styled.View`
  position: absolute;
  top: ${spacing[2]};
  left: 0;
  padding: 4px 8px;
  background-color: ${colors.primary[9]};
`;

export const LeftFloatText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[0]};
`;

export const ContentBlock = styled.View`
  padding: 8px;
`;

export const MainBlock = styled.View`
  flex-direction: row;
  min-height: 40px;
`;

export const TitleRatingBlock = styled.View`
  flex: 1;
  margin-right: 16px;
`;

export const Title = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const StyledPriceInfo = styled(PriceInfo)`
  align-self: flex-end;
  margin-top: 8px;
`;
