/*
 * Shows the entries it is given in a row that scrolls sideways, and opens the product behind the
 * one pressed. The activity flag worked out from `bnbType` picks both the screen to open and the
 * default picture, so the two agree. An empty list still draws the heading, so a caller that wants
 * nothing shown has to leave the component out.
 */
import { ScrollView } from 'react-native';

import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { getActivityScreenText, getBnbTypeFlags } from '@/core/utils';
import type { BrowsingHistoryEntry } from '@/data/store/app';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Tag } from '@/ui/widgets/Tag';
import { Item, Name, picture, row, Texts } from './HistoryList.styles';
import { SectionHeading, SectionWrapper } from './SectionHeading.styles';

/**
 * Logs the press, then navigates. An activity passes its id as `activityId`, anything else as
 * `bnbId`, so the parameter name has to change together with the screen.
 */
function openProduct({ id, bnbType }: BrowsingHistoryEntry) {
  ZuRivivere.logEvent(GA_STANDARD_EVENT.CTA_CLICK, { section: 'index_recently_viewed' });
  const target = getBnbTypeFlags(bnbType).isActivity
    ? { screen: getActivityScreenText(bnbType), params: { activityId: id } }
    : { screen: ROUTE_NAME_MAP.BNB, params: { bnbId: id } };
  // The target lies inside nested navigators: the app stack is told to open the main stack, whose
  // own `screen` and `params` are the target.
  navigate(ROUTE_NAME_MAP.APP_STACK, { screen: ROUTE_NAME_MAP.MAIN_STACK, params: target });
}

/** What the guest looked at lately. */
export function HistoryList({ historyData }: { historyData: BrowsingHistoryEntry[] }) {
  const { t } = useLocale();
  return (
    <SectionWrapper testID="home-history">
      <SectionHeading>{t('index_recently_viewed')}</SectionHeading>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {historyData.map((item) => (
          <HistoryItem key={item.id} item={item} onPress={() => openProduct(item)} />
        ))}
      </ScrollView>
    </SectionWrapper>
  );
}

function HistoryItem({ item, onPress }: { item: BrowsingHistoryEntry; onPress: () => void }) {
  // With an empty `bnbTypeName` no tag is drawn.
  const { id, image, name, bnbType, bnbTypeName } = item;
  return (
    <Item testID={`home-history-${id}`} accessibilityRole="button" onPress={onPress}>
      <PlaceHolderFastImage
        source={{ uri: image }}
        defaultSource={getBnbTypeFlags(bnbType).isActivity ? DEFAULT_IMAGE.ACTIVITY : DEFAULT_IMAGE.BNB}
        style={picture}
      />
      <Texts>
        {!!bnbTypeName && (
          <Tag size="small" type="neutral">
            {bnbTypeName}
          </Tag>
        )}
        <Name>{name}</Name>
      </Texts>
    </Item>
  );
}
