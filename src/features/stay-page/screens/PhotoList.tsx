/*
 * Shows the large versions of the photos in a grid of two columns, where a press opens the preview
 * at that photo. An odd number of photos is filled up with an empty tile that can't be pressed.
 */
import { FlatList } from 'react-native';

import type { ImageLists } from '@/data/http';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { CATEGORY_TYPE, type CategoryType } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { PhotoItem } from '../photos/PhotoItem';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PhotoList: { title?: string; images?: Partial<ImageLists>; type?: CategoryType };
  }
}

const GAP = 8;
/**
 * Applied below the last row only when there are photos.
 */
const END_SPACE = 50;

/** All photos of a stay or another product, two a row. */
export function PhotoList() {
  const { images = {}, type = CATEGORY_TYPE.BNB } = useRouteParams(ROUTE_NAME_MAP.PHOTO_LIST);
  // The preview receives this list and not the filled-up tiles, so its total stays right. With 5
  // photos there are 6 tiles, the null at index 5; since it comes last, a tile's index is also the
  // index of its photo and description.
  const photos = images.lg ?? [];
  // The last row always has two halves.
  const tiles = photos.length % 2 === 0 ? photos : [...photos, null];
  return (
    <FlatList
      testID="photo-list"
      data={tiles}
      numColumns={2}
      keyExtractor={(_, index) => String(index)}
      style={{ flex: 1, backgroundColor: colors.neutral[0] }}
      contentContainerStyle={{ gap: GAP, paddingBottom: photos.length > 0 ? END_SPACE : 0 }}
      columnWrapperStyle={{ gap: GAP }}
      renderItem={({ item: uri, index }) =>
        uri === null ? (
          <PhotoItem isEmpty />
        ) : (
          <PhotoItem
            testID={`photo-tile-${index}`}
            uri={uri}
            type={type}
            onPress={() =>
              navigate(ROUTE_NAME_MAP.PHOTO_PREVIEW, {
                images: photos,
                imagesDesc: images.description ?? [],
                imageIndex: index,
                type,
              })
            }
          />
        )
      }
    />
  );
}
