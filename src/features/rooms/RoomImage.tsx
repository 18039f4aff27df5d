import { useState } from 'react';
import { Dimensions, ScrollView } from 'react-native';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { BnbRoom } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { InlineIconText } from '@/ui/widgets/InlineIconText';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Count, STRIP_HEIGHT, Strip, Stub, Tile } from './RoomImage.styles';

/** A row of the room's pictures; all of them open the list of photos. */
export function RoomImage({ images = {} }: { images: BnbRoom['images'] }) {
  const { t } = useLocale();
  const [screenWidth] = useState(() => Dimensions.get('window').width);
  const { md = [], lg = [] } = images;
  const stubCount = Math.max(0, Math.ceil(screenWidth / 100) - md.length);
  const tileStyle = { width: (screenWidth - 8) / 3, height: STRIP_HEIGHT };

  function openPhotos() {
    navigate(ROUTE_NAME_MAP.PHOTO_LIST, { images });
    ZuRivivere.logEvent('view_room_pic');
  }

  if (md.length === 0) {
    return (
      <Strip>
        <PlaceHolderFastImage
          source={{ uri: lg[0] }}
          defaultSource={DEFAULT_IMAGE.BNB}
          style={{ width: '100%', height: STRIP_HEIGHT }}
        />
      </Strip>
    );
  }
  return (
    <Strip>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} decelerationRate={0}>
        {md.map((uri, index) => (
          <Tile
            key={`${index}-${uri}`}
            accessibilityRole="button"
            accessibilityLabel={t('view.pic')}
            onPress={openPhotos}
          >
            <PlaceHolderFastImage
              source={{ uri }}
              defaultSource={DEFAULT_IMAGE.BNB}
              priority={index < 5 ? 'high' : 'normal'}
              style={tileStyle}
            />
          </Tile>
        ))}
        {Array.from({ length: stubCount }, (_, index) => (
          <Stub key={index} source={DEFAULT_IMAGE.BNB} />
        ))}
      </ScrollView>
      <Count pointerEvents="none">
        <InlineIconText type="solid" iconName="images" text={md.length} color={colors.neutral[0]} />
      </Count>
    </Strip>
  );
}
