import styled from 'styled-components/native';

import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Content = styled(FormScrollView).attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
`;

export const Title = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const DateRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin: ${spacing[4]} 0;
`;

export const DateText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
