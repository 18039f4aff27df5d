import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView.attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const photoStyle = { marginBottom: 16, borderRadius: 4 } as const;

export const DayHeader = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Dot = styled.View`
  width: 16px;
  height: 16px;
  margin: 2px 10px 2px 2px;
  border-radius: 8px;
  background-color: ${colors.primary[4]};
`;

export const DayTitle = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[7]};
`;

/** Its left edge lies under the centre of the dot. */
export const DayBody = styled.View`
  margin-left: 10px;
  padding: ${spacing[4]} 0 ${spacing[6]} 18px;
`;

/** The line must not make the day higher. */
export const LinePlace = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  overflow: hidden;
`;

export const DayDescription = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
