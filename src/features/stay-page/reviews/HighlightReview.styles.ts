import styled from 'styled-components/native';

import { BlockDivider, BlockTitle, SectionContent } from '@/ui/widgets/detailPage';

export const TitleRow = styled.View`
  flex-direction: row;
  align-items: flex-start;
  margin-bottom: 16px;
`;

export const ScoreTitle = styled(BlockTitle)`
  flex: 1;
  margin-bottom: 0;
`;

export const PartnerScore = styled.View`
  align-items: flex-start;
  margin-bottom: 16px;
`;

export const PartnerText = styled(SectionContent)`
  margin-bottom: 4px;
`;

export const Divider = styled(BlockDivider)`
  margin: 0 0 16px;
`;

export const EmptyArea = styled.View`
  align-items: center;
  padding: 16px 0;
`;

export const AllReviewsPlace = styled.View`
  margin-top: 16px;
`;
