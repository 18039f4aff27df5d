/*
 * Styles the stay card of the map: a picture column on the left, text and price on the right.
 * Shared rows come from the list card and the stay facts and are exported again, so one import
 * serves the whole card.
 */
import { Dimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BnbTag } from '../BnbTag';
import { PriceInfo } from '../PriceInfo';

export { Divider, ExtendedSubTitle, SubTitle, SubTitleBlock } from '../StayFacts.styles';
export { MainBlock, TitleRatingBlock } from './BnbCard.styles';

const SMALLEST_SCREEN = 320;

export const Wrapper = Animated.View;

export const BnbItemCard = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#dcf1fa' })`
  overflow: hidden;
  border: 1px solid ${colors.neutral[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

/**
 * Inherits the border, clipping and touch attributes; only the background differs.
 */
export const BnbItemCardOffline = styled(BnbItemCard)`
  background-color: ${colors.neutral[3]};
`;

/**
 * Stretching gives the picture column the height of the text beside it.
 */
export const BnbItemContainer = styled.View`
  flex-direction: row;
  align-items: stretch;
`;

/**
 * Measured when the style is computed. A window 320 wide gets the narrow 88 column, and anything
 * wider gets 120.
 */
export const LeftContent = styled.View`
  width: ${() => (Dimensions.get('window').width > SMALLEST_SCREEN ? 120 : 88)}px;
`;

/**
 * The container must grow too, or the picture's full height would have nothing to fill.
 */
export const StyledPlaceHolderFastImage = styled(PlaceHolderFastImage).attrs({ containerStyle: { flex: 1 } })`
  width: 100%;
  height: 100%;
  background-color: ${colors.indigo[2]};
`;

export const StyledBnbTag = styled(BnbTag)`
  position: absolute;
  top: 8px;
  right: 8px;
`;

export const RightContent = styled.View`
  flex: 1;
  padding: 8px;
`;

export const BnbName = styled.Text`
  font-size: 14px;
  line-height: 16px;
  font-weight: 500;
  color: #1e2e4a;
`;

export const BnbNameOffline = styled(BnbName)`
  color: ${colors.neutral[6]};
`;

/**
 * The automatic margin pushes the price to the bottom of the column, and the padding keeps a gap
 * of 16 when no height is left over.
 */
export const StyledPriceInfo = styled(PriceInfo)`
  align-self: flex-end;
  margin-top: auto;
  padding-top: 16px;
`;

/**
 * A plain object, as a style prop expects.
 */
export const tagStyle = { marginBottom: 4 };
