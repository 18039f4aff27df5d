import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  flex: 1;
  gap: ${spacing[1]};
`;

export const Title = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Dates = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: ${spacing[1]};
`;

export const DateChip = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[1]};
  padding: ${spacing[0.5]} ${spacing[1]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
`;

export const DateText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const More = styled.Pressable`
  padding: ${spacing[1]};
`;

export const MoreText = styled(DateText)`
  color: ${colors.primary[5]};
`;
