import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Box = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 0 8px 8px;
  padding: 16px;
  border: 1px solid rgba(30, 159, 210, 0.16);
  border-radius: 4px;
  background-color: ${colors.primary[0]};
`;

export const CampaignIcon = styled.Image`
  width: 20px;
  height: 20px;
  margin-right: 8px;
`;

export const ShortText = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const ViewButton = styled.Pressable`
  justify-content: center;
  height: 34px;
  margin-left: 8px;
  padding: 0 12px;
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Label = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.primary[5]};
`;
