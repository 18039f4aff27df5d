import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

export const Wrapper = styled.View`
  gap: ${spacing[1]};
  padding: 0 ${spacing[4]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const PackageName = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Quantity = PackageName;

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const ModuleWrapper = Wrapper;

export const ModuleName = styled(PackageName)`
  color: ${colors.neutral[6]};
`;

export const OptionName = styled(PackageName)`
  color: ${colors.neutral[8]};
`;
