import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// What the blocks about an order's guests share.

/** Fields one below the other. */
export const Fields = styled.View<{ $isFirst?: boolean }>`
  gap: ${spacing[4]};
  margin-top: ${({ $isFirst = true }) => ($isFirst ? 0 : spacing[4])};
`;

/** Stands close to the title above it. */
export const Description = styled.View`
  margin-bottom: ${spacing[4]};
`;

export const QuestionTitle = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const TimeRow = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

export const TimeWrapper = styled.View`
  flex: 1;
`;

/** The error of both boxes above takes the empty line that each keeps for its own. */
export const timeErrorStyle = { marginTop: -20 };

/** Below a radio button, in line with its title. */
export const RadioDetails = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]} ${spacing[12]};
`;

export const DetailText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const AnswerBox = styled.View`
  margin-top: ${spacing[2]};
`;
