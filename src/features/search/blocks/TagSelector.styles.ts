import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Tags = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[2]};
`;

export const Tag = styled.Pressable<{ $isSelected: boolean }>`
  max-width: 100%;
  padding: 5px ${spacing[3]};
  border: 1px solid ${({ $isSelected }) => ($isSelected ? 'rgba(30,159,210,0.48)' : colors.neutral[5])};
  border-radius: 16px;
  background-color: ${({ $isSelected }) => ($isSelected ? 'rgba(30,159,210,0.16)' : colors.neutral[2])};
`;

export const TagLabel = styled.Text.attrs({ numberOfLines: 1 })<{ $isSelected: boolean }>`
  font-size: 14px;
  line-height: 20px;
  color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[7])};
`;

export const MoreLabel = styled(TagLabel).attrs({ $isSelected: true })``;
