import styled from 'styled-components/native';

import { deviceInfo } from '@/platform/deviceInfo';
import { colors, spacing } from '@/ui/tokens';

/** Below the last block of a page about added rail tickets, clear of the phone's own bar. */
export const PAGE_END = deviceInfo.hasNotch || deviceInfo.hasDynamicIsland ? 74 : 40;

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Scroller = styled.ScrollView.attrs({ contentContainerStyle: { paddingBottom: PAGE_END } })`
  flex: 1;
`;

export const BlockSpace = styled.View`
  margin-top: ${spacing[2]};
`;

export const NotesBand = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

export const RefundBand = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const ConsumerBand = styled.View`
  margin-top: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const HintSpace = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
`;
