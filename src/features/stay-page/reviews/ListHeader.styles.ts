import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Summary = styled.View`
  align-items: center;
  padding: 16px;
  background-color: ${colors.neutral[0]};
`;

export const Provider = styled.View<{ $hasRule: boolean }>`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
  align-self: stretch;
  gap: 4px;
  margin: ${({ $hasRule }) => ($hasRule ? '-16px -16px 16px' : '0 0 16px')};
  padding: ${({ $hasRule }) => ($hasRule ? '16px 16px 0' : '0')};
  border-top-width: ${({ $hasRule }) => ($hasRule ? 1 : 0)}px;
  border-top-color: ${colors.neutral[3]};
`;

export const ProviderText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

export const BrandLogo = styled.Image`
  width: 59px;
  height: 16px;
`;

export const SiteLogos = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
  width: 100%;
  gap: 12px;
  margin-top: 4px;
`;

export const SiteLogo = styled.Image``;

export const Title = styled.Text<{ $gap: number }>`
  margin-bottom: ${({ $gap }) => $gap}px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Level = styled.Text`
  margin-top: 8px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;

export const Aspect = styled.View`
  align-self: stretch;
  margin-top: 12px;
`;

export const AspectTexts = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin-bottom: 4px;
`;

export const AspectText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Bar = styled.View`
  height: 4px;
  border-radius: 2px;
  background-color: ${colors.neutral[3]};
  overflow: hidden;
`;

export const FilledBar = styled.View<{ $share: number }>`
  width: ${({ $share }) => $share * 100}%;
  height: 4px;
  border-radius: 2px;
  background-color: ${colors.primary[5]};
`;

export const AllReviews = styled.View`
  padding: 16px 16px 0;
  background-color: ${colors.neutral[0]};
`;

export const EmptyArea = styled.View<{ $height: number }>`
  align-items: center;
  justify-content: center;
  height: ${({ $height }) => $height}px;
  padding: 16px;
  background-color: ${colors.neutral[0]};
`;
