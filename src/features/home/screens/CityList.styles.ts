import { Dimensions } from 'react-native';
import styled from 'styled-components/native';

import { isTablet } from '@/core/config';
import { colors, spacing } from '@/ui/tokens';

const isWide = Dimensions.get('window').width > 360;
const phonePictureHeight = isWide ? 144 : 108;

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const StyledScrollView = styled.ScrollView.attrs({
  contentContainerStyle: { paddingHorizontal: 8, paddingBottom: 24 },
})``;

export const AreaLabel = styled.Text`
  margin: ${spacing[6]} ${spacing[2]} ${spacing[2]};
  font-size: 20px;
  line-height: 28px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const CountryItemWrap = styled.Pressable`
  width: 50%;
  padding: ${spacing[2]};
`;

export const CountryItem = styled.View`
  height: ${isTablet ? 216 : phonePictureHeight}px;
  border-radius: 4px;
  background-color: #1ea1d6;
  overflow: hidden;
`;

export const CountryItemText = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const ListWrap = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const ButtonWrap = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#DCF1FA' })`
  margin: ${spacing[1]} 0 ${spacing[1]} ${spacing[2]};
  padding: ${spacing[1.5]} ${spacing[4]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 18px;
`;

export const ButtonText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;
