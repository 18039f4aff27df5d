/*
 * Fills the screen with a photo viewer and lays a footer and a close button over it. The viewer
 * reports each change of photo, and the footer takes its position and description from that index.
 * The footer lets touches through to the viewer, and both the viewer and the button close the
 * screen.
 */
import { use, useState } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { CATEGORY_TYPE, type CategoryType, PHOTO_PREVIEW_DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { PhotoViewer } from '../photos/PhotoViewer';
import { CloseButton, Description, Footer, Position, Wrapper } from './PhotoPreview.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PhotoPreview: {
      images: readonly string[];
      /** One a photo, in the same order; none at all is an empty list. */
      imagesDesc: readonly string[];
      /**
       * Counted from 0, as in images.
       */
      imageIndex: number;
      type?: CategoryType;
    };
  }
}

/** One photo at a time on the whole screen, to look at closely. */
export function PhotoPreview() {
  const { images, imagesDesc, imageIndex, type = CATEGORY_TYPE.BNB } = useRouteParams(ROUTE_NAME_MAP.PHOTO_PREVIEW);
  const { t } = useLocale();
  const screen = useScreen();
  // Reading the context directly gives 0 where no provider is mounted; the useSafeAreaInsets hook
  // would throw there.
  const statusBarHeight = use(SafeAreaInsetsContext)?.top ?? 0;
  // Starts at the photo that was pressed and then follows the viewer, whose initialIndex stays as
  // it was. Index 0 of 12 photos reads "1 / 12".
  const [shownIndex, setShownIndex] = useState(imageIndex);
  const description = imagesDesc[shownIndex];
  return (
    <Wrapper testID="photo-preview">
      <StatusBar hidden />
      <PhotoViewer
        photos={images}
        initialIndex={imageIndex}
        fallback={PHOTO_PREVIEW_DEFAULT_IMAGE[type]}
        onIndexChange={setShownIndex}
        onClose={screen.close}
      />
      <Footer pointerEvents="none">
        <Position testID="photo-position">{`${shownIndex + 1} / ${images.length}`}</Position>
        {description !== '' && <Description>{description}</Description>}
      </Footer>
      <CloseButton
        $top={statusBarHeight}
        testID="photo-close"
        accessibilityRole="button"
        aria-label={t('alert.button.login_failed_close')}
        onPress={screen.close}
      >
        <Icon name="times" size={20} gapWidth={0} />
      </CloseButton>
    </Wrapper>
  );
}
