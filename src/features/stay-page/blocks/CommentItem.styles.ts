import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Card = styled.View`
  padding: 16px 0;
`;

export const Row = styled.View<{ $gap: number }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${({ $gap }) => $gap}px;
`;

export const PublishedDate = styled.Text`
  margin-left: 8px;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const Tags = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 8px;
  margin-bottom: 8px;
`;

export const TagText = styled.Text`
  padding: 4px 8px;
  border-radius: 4px;
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[7]};
  background-color: ${colors.neutral[2]};
  overflow: hidden;
`;

export const Title = styled.Text`
  margin-bottom: 4px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const SiteLogo = styled.Image`
  margin-top: 8px;
`;
