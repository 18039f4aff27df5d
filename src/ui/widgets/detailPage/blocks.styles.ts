import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Wrapper = styled.View`
  opacity: 1;
`;

export const TopWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 8px;
`;

export const StarWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-start;
  margin-bottom: 8px;
`;

/** Stars beside a title. */
export const StarTopWrapper = styled(StarWrapper)`
  margin-bottom: 0px;
  margin-left: 8px;
`;

export const StarIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'star',
  size: 20,
  color: colors.warning[5],
  gapWidth: 0,
})``;

export const Block = styled.View`
  width: 100%;
  padding: 16px;
  background-color: ${colors.neutral[0]};
`;

export const BlockTitle = styled.Text`
  margin-bottom: 16px;
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const BlockSpace = styled.View`
  width: 100%;
  height: 8px;
  background-color: ${colors.neutral[2]};
`;

export const BlockDivider = styled.View`
  margin: 0 16px;
  border-bottom-width: 1px;
  border-bottom-color: #eeeeee;
`;

export const Section = styled.View`
  width: 100%;
`;

export const SectionSpace = styled.View`
  margin-bottom: 16px;
`;

export const SectionTitle = styled.Text`
  margin-bottom: 8px;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const SectionContentWrap = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const SectionContent = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[7]};
`;

export const SectionList = styled(SectionContent)``;

export const BoldText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;
