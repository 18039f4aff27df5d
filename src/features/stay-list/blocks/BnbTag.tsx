/*
 * Chooses and draws at most one badge from a stay's tags. The checks run in order of rank, and a
 * stay with no matching tag renders nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { filteredNewTag, findChoiceBnb, findNewBnb, findNewOpenBnb, NEW_OPEN_BNB_TAG_CODE } from '@/core/utils';
import type { StayListItem } from '@/data/http';
import { Box, ChoiceIcon, Name } from './BnbTag.styles';

type BnbTagProps = { bnb: Pick<StayListItem, 'tags'>; style?: StyleProp<ViewStyle> };

/** The badge on a stay's picture: a choice stay, else a new one. */
export function BnbTag({ bnb: { tags }, style }: BnbTagProps) {
  const { t } = useLocale();

  // Checked first, so a stay that is both choice and new shows only the choice badge.
  if (findChoiceBnb(tags)) {
    return (
      <Box style={style}>
        <ChoiceIcon source={require('../../../../assets/images/choice-bnb.png')} />
        <Name>{t('view.tag.choice_bnb')}</Name>
      </Box>
    );
  }
  if (!findNewBnb(tags) && !findNewOpenBnb(tags)) return null;
  // Here at least one new tag exists. The opening text needs the code of the filtered tag to
  // match; otherwise the general text for new stays is used.
  const isNewlyOpened = filteredNewTag(tags)?.code === NEW_OPEN_BNB_TAG_CODE;
  return (
    <Box style={style}>
      <Name>{isNewlyOpened ? t('view.block.title.new_opening') : t('view.tag.new_bnb')}</Name>
    </Box>
  );
}
