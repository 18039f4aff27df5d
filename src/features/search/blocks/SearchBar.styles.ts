import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { SEARCH_BAR_TYPE, type SearchBarType } from './searchBarType';

export const SearchBarContainer = styled.View<{ $hasShadow: boolean }>`
  border: 1px solid ${colors.neutral[4]};
  border-radius: 8px;
  background-color: ${colors.neutral[0]};
  ${({ $hasShadow }) =>
    $hasShadow &&
    `
      elevation: 3;
      shadow-color: ${colors.neutral[9]};
      shadow-offset: 0px 3px;
      shadow-radius: 6px;
      shadow-opacity: 0.16;
    `}
`;

export const IndexSearchBarWrapper = styled.TouchableHighlight.attrs({
  activeOpacity: 1,
  underlayColor: colors.neutral[2],
})`
  border-radius: 8px;
`;

export const SearchBarWrapper = styled.TouchableOpacity`
  justify-content: center;
  width: 100%;
  min-height: 44px;
  padding: ${spacing[0.5]} ${spacing[2]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 8px;
`;

export const AndroidSearchBarWrapper = styled.TouchableHighlight.attrs({
  activeOpacity: 1,
  underlayColor: colors.neutral[3],
})`
  justify-content: center;
  width: 100%;
  min-height: 44px;
  padding: ${spacing[0.5]} ${spacing[2]};
  border: 1px solid ${colors.neutral[2]};
  border-radius: 8px;
  background-color: ${colors.neutral[2]};
`;

export const SearchBarRow = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  padding: 0 ${spacing[3]};
`;

export const SearchBarCol = styled.View`
  flex-shrink: 1;
  flex-grow: 1;
`;

export const SearchBarTitle = styled.Text.attrs({ numberOfLines: 1 })`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

const TALL_LINES = new Set<SearchBarType>([SEARCH_BAR_TYPE.LIST_CRUISE, SEARCH_BAR_TYPE.PACKAGE]);

export const SearchBarSubTitle = styled.Text.attrs({ numberOfLines: 1 })<{ $type: SearchBarType }>`
  font-size: ${({ $type }) => ($type === SEARCH_BAR_TYPE.MAP ? '12px' : '14px')};
  line-height: ${({ $type }) => (TALL_LINES.has($type) ? '20px' : '16px')};
  font-weight: 400;
  color: ${colors.neutral[7]};
`;

export const SearchIcon = styled(Icon).attrs({
  type: 'line',
  name: 'search',
  size: 24,
  color: colors.primary[5],
  gapWidth: 0,
})``;
