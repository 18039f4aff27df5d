/*
 * Styles the lines below a stay's name. The map card's styles pass the text rows and divider on,
 * so a change here shows there too.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { CampaignTag } from '@/ui/widgets/CampaignTag';

export const SubTitleBlock = styled.View`
  flex-direction: row;
  margin-top: 4px;
`;

export const SubTitle = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;

/**
 * Takes the width left in the row.
 */
export const ExtendedSubTitle = styled(SubTitle)`
  flex: 1;
`;

export const Divider = styled.View`
  width: 1px;
  height: 16px;
  margin: 0 8px;
  background-color: ${colors.neutral[5]};
`;

export const StyledCampaignTag = styled(CampaignTag)`
  margin-top: 4px;
`;
