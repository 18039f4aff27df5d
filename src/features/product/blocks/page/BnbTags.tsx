import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { filteredNewTag, findChoiceBnb, findNewBnb, findNewOpenBnb, NEW_OPEN_BNB_TAG_CODE } from '@/core/utils';
import type { Tag } from '@/data/http';

type Tags = readonly Tag[] | Record<string, Tag> | null;

export type BnbTagsProps = {
  bnb: { promotionTags?: Tags; tags?: Tags };
  wrapStyle?: StyleProp<ViewStyle>;
  choiceBnbStyle?: StyleProp<ViewStyle>;
  /** Its text colour is the badge's too. */
  newBnbStyle?: StyleProp<TextStyle>;
  choiceBnbImgStyle?: StyleProp<ImageStyle>;
  /** Drawn after the icon of a top pick. */
  children?: ReactNode;
};

/** The badge of a top pick, else of a new stay. */
export function BnbTags({
  bnb: { promotionTags, tags: otherTags },
  wrapStyle,
  choiceBnbStyle,
  newBnbStyle,
  choiceBnbImgStyle,
  children,
}: BnbTagsProps) {
  const { t } = useLocale();
  const tags = Object.values(promotionTags ?? otherTags ?? []) as Tag[];

  if (findChoiceBnb(tags)) {
    return (
      <View style={[wrapStyle, choiceBnbStyle]} pointerEvents="none" testID="choice-bnb-tag">
        <Image source={require('../../../../../assets/images/choice-bnb.png')} style={choiceBnbImgStyle} />
        {children}
      </View>
    );
  }
  if (!findNewBnb(tags) && !findNewOpenBnb(tags)) return null;

  const isNewlyOpened = filteredNewTag(tags)?.code === NEW_OPEN_BNB_TAG_CODE;
  const { color, ...boxStyle } = StyleSheet.flatten(newBnbStyle) ?? {};
  return (
    <View style={[wrapStyle, boxStyle as ViewStyle]} pointerEvents="none" testID="new-bnb-tag">
      <Text style={{ fontSize: 12, lineHeight: 16, color }}>
        {isNewlyOpened ? t('view.block.title.new_opening') : t('view.tag.new_bnb')}
      </Text>
    </View>
  );
}
