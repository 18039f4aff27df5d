/*
 * Dresses the shared BnbTags in the looks of the stay list and gives it the translated choice
 * label as its child. Which badge appears is left to BnbTags, which receives the tags.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import type { StayListItem } from '@/data/http';
import { BnbTags } from '@/features/product/blocks/page/BnbTags';
import { badge, Name } from './BnbTag.styles';

type BnbTagProps = { bnb: Pick<StayListItem, 'tags'>; style?: StyleProp<ViewStyle> };

/** The badge on a stay's picture: a choice stay, else a new one. */
export function BnbTag({ bnb: { tags }, style }: BnbTagProps) {
  const { t } = useLocale();
  // The caller's style comes after the box, so it wins where both set the same property.
  return (
    <BnbTags
      bnb={{ tags }}
      wrapStyle={[badge.box, style]}
      choiceBnbImgStyle={badge.choiceIcon}
      newBnbStyle={badge.newText}
    >
      <Name>{t('view.tag.choice_bnb')}</Name>
    </BnbTags>
  );
}
