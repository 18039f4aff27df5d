import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { BOTTOM_GAP } from '@/features/search/blocks/seeMoreFooter.styles';
import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
`;

export const TabContainer = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const SectionList = styled.ScrollView.attrs({ keyboardShouldPersistTaps: 'handled' })`
  flex: 1;
  margin-bottom: ${BOTTOM_GAP}px;
`;

export const Section = styled.View`
  background-color: ${colors.neutral[0]};
`;

export const SectionTitle = styled.Text`
  padding: ${spacing[2]} ${spacing[4]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
  background-color: ${colors.neutral[2]};
`;

export const CityList = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: ${spacing[3]};
`;

export const City = styled.Pressable`
  width: 33.333%;
  height: 72px;
  padding: ${spacing[1]};
`;

export const pictureStyle = { width: '100%', height: 64, borderRadius: 4 } as const;

export const Shade = styled(LinearGradient).attrs({
  colors: ['rgba(0, 0, 0, 0.0001)', 'rgba(0, 0, 0, 0.48)'],
  locations: [0.1692, 1],
})`
  position: absolute;
  right: 4px;
  bottom: 4px;
  left: 4px;
  height: 32px;
  border-bottom-left-radius: 4px;
  border-bottom-right-radius: 4px;
`;

export const CityName = styled.View`
  position: absolute;
  right: 4px;
  bottom: 4px;
  left: 4px;
  padding: ${spacing[1]} ${spacing[2]};
`;

export const CityNameText = styled.Text.attrs({ numberOfLines: 2 })`
  font-size: 14px;
  line-height: 20px;
  font-weight: bold;
  color: ${colors.neutral[0]};
  text-shadow: 0 0 3px rgba(0, 0, 0, 0.9);
`;

export const PoiList = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: ${spacing[2]} 0;
`;

export const PoiButton = styled.Pressable`
  justify-content: center;
  width: 50%;
  min-height: 44px;
  padding: ${spacing[2]} ${spacing[4]};
`;

export const PoiText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;
