import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

const getTint = ({ $isHeld }: { $isHeld: boolean }) => colors.primary[$isHeld ? 7 : 5];

export const Row = styled.Pressable<{ $isStrong: boolean }>`
  flex-direction: row;
  align-items: center;
  margin-top: ${spacing[2]};
  padding: ${spacing[2]} ${spacing[3]};
  border-radius: 4px;
  background-color: ${({ $isStrong }) => ($isStrong ? 'rgba(30, 159, 210, 0.16)' : colors.primary[0])};
`;

export const CampaignPicture = styled.Image`
  width: 20px;
  height: 20px;
  margin-right: ${spacing[2]};
`;

export const OfferTitle = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const LookWrap = styled.View<{ $isHeld: boolean }>`
  flex-shrink: 0;
  margin-left: ${spacing[2]};
  padding: ${spacing[1]} ${spacing[2]};
  border: 1px solid ${getTint};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const LookLabel = styled.Text<{ $isHeld: boolean }>`
  font-size: 12px;
  line-height: 16px;
  font-weight: 500;
  color: ${getTint};
`;
