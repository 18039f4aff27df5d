/*
 * Shows a titled band with a sideways list of picture cards. Each card is one spot: a press first
 * logs the click under the page's event key and then opens the spot's link. Nothing is kept in
 * state.
 */
import { FlatList } from 'react-native';

import { ZuRivivere } from '@/core/tracking';
import type { THSRPromotionData } from '@/data/http';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { openLink } from './blocks/openLink';
import { CardFrame } from './PromotionCard.styles';
import { Band, row, SpotName, Title, WideCard } from './railSections.styles';

/**
 * Where hotSpots is missing, the title stays empty and the list has no cards, yet the band keeps
 * its margin.
 */
type HotSpotSectionProps = { hotSpots: THSRPromotionData['hotSpots']; gaEventKey: string };

/**
 * The upper corners repeat the card's radius of 4, because CardFrame doesn't clip what lies inside
 * it.
 */
const picture = { width: '100%', height: 180, borderTopLeftRadius: 4, borderTopRightRadius: 4 } as const;

/** The stations to set out from. */
export function HotSpotSection({ hotSpots, gaEventKey }: HotSpotSectionProps) {
  return (
    <Band style={{ marginBottom: 14 }}>
      <Title>{hotSpots?.title}</Title>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        windowSize={3}
        contentContainerStyle={row}
        data={hotSpots?.spots}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: { id, name, imageUrl, url } }) => (
          <WideCard>
            <CardFrame
              testID={`rail-spot-${id}`}
              role="link"
              onPress={() => {
                // The key is a prefix: "Rail" gives "Rail_Index_Click_Station".
                ZuRivivere.logEvent(`${gaEventKey}_Index_Click_Station`, { group: { thsr_station_title: id } });
                openLink(url);
              }}
            >
              <PlaceHolderFastImage source={{ uri: imageUrl }} defaultSource={DEFAULT_IMAGE.DEFAULT} style={picture} />
              <SpotName>{name}</SpotName>
            </CardFrame>
          </WideCard>
        )}
      />
    </Band>
  );
}
