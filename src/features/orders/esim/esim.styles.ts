import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { LinkText } from '@/ui/widgets/LinkText';

export const NoticeStrong = styled.Text`
  font-weight: 700;
`;

export const NoticeLink = LinkText;

export const Body = styled.View`
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const StatusRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const StatusText = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.success[5]};
`;

export const Panel = styled.View`
  border-radius: 8px;
  background-color: ${colors.primary[0]};
`;

export const PanelHead = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[4]} ${spacing[4]} 0;
`;

export const PanelTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

/** A single profile has nothing to turn to; the space stays, so that the heading is in the middle. */
export const TurnButton = styled.Pressable.attrs({ role: 'button' })<{ $isHidden: boolean }>`
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border: 1px solid ${colors.primary[5]};
  border-radius: 4px;
  opacity: ${({ $isHidden, disabled }) => ($isHidden ? 0 : disabled ? 0.5 : 1)};
`;

export const Counter = styled.Text`
  padding-top: ${spacing[1]};
  text-align: center;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.primary[7]};
`;

export const SectionBox = styled.View`
  gap: ${spacing[3]};
  padding: ${spacing[4]};
  background-color: ${colors.primary[0]};
`;

export const SectionTitle = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const FieldRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${spacing[2]};
`;

// An activation code may be longer than the row, and on a phone it would leave its label no room at all.
export const FieldLabel = styled.Text`
  flex: 1;
  min-width: 80px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const FieldValue = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const CopyText = styled.Text.attrs({ role: 'button', suppressHighlighting: true })`
  padding: ${spacing[1]} 0;
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.primary[5]};
`;

export const QrBox = styled.View`
  align-self: center;
  padding: ${spacing[2]};
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const qrStyle = { width: 184, height: 184 };

export const Deadline = styled(FieldValue)`
  font-weight: 500;
  color: ${colors.danger[5]};
`;

export const Guides = styled.View`
  gap: ${spacing[1]};
`;
