import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView.attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Description = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const Option = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]} 0;
`;

export const OptionTexts = styled.View`
  flex: 1;
  margin-right: ${spacing[4]};
`;

export const OptionTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Status = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
