import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { colors, spacing } from '@/ui/tokens';

export const Screen = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const StyledScrollView = styled(FormScrollView).attrs({
  contentContainerStyle: { gap: 16, padding: 16, paddingBottom: deviceInfo.hasNotch ? 106 : 72 },
})`
  flex: 1;
`;

export const CapacityWrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacing[4]};
`;

export const Capacity = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const CapacityText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const RoomTitle = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const ErrorMessage = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ErrorMessageText = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.danger[5]};
`;

export const FixedBottom = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const FooterContainer = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  padding-bottom: ${deviceInfo.hasNotch ? '50px' : '16px'};
`;
