/*
 * Styles the page shown when a search finds nothing: a centred, scrolling column of headings,
 * texts and wrapping chips.
 */
import styled from 'styled-components/native';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/ui/tokens';

/**
 * The attributes are a plain object, so the notch is looked up once, when the module loads, not on
 * each render.
 */
export const Page = styled.ScrollView.attrs({
  contentContainerStyle: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    // Clear of the map button.
    paddingBottom: deviceInfo.hasNotch ? 122 : 88,
  },
})`
  flex: 1;
`;

export const Title = styled.Text`
  margin-top: 32px;
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const Text = styled.Text`
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

/**
 * Builds on Text and overrides only spacing, weight and colour.
 */
export const SubTitle = styled(Text)`
  margin-top: 24px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Chips = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
  gap: 8px;
`;
