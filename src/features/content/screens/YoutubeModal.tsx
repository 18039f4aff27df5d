/*
 * Plays the video named by the route across the full width of the window, with the status bar
 * hidden and a close button on top.
 */
import { StatusBar, useWindowDimensions } from 'react-native';

import { envConfig, getIOSStatusBarHeight } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { Icon } from '@/ui/icons/Icon';
import { CloseButton, Wrapper } from './YoutubeModal.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    YoutubeModal: { videoId: string };
  }
}

/** A stay's video, on a screen of its own. */
export function YoutubeModal() {
  const { videoId } = useRouteParams(ROUTE_NAME_MAP.YOUTUBE_MODAL);
  const { t } = useLocale();
  const screen = useScreen();
  // Any other running state hands `isPlaying` as false to the player, so playback is tied to the
  // app being in the foreground.
  const isActive = useAppSelector(({ app }) => app.runningState === 'active');
  // Follows the window when it is resized or turned. The height is 9/16 of the width, so a width
  // of 400 gives 225.
  const { width } = useWindowDimensions();

  // The button comes after the player so that it is drawn above it.
  return (
    <Wrapper testID="video-sheet">
      <StatusBar hidden />
      <VideoPlayer
        videoId={videoId}
        width={width}
        height={width * 0.5625}
        isPlaying={isActive}
        referrer={envConfig.WEB_DOMAIN}
      />
      <CloseButton
        testID="video-close-btn"
        role="button"
        aria-label={t('alert.button.login_failed_close')}
        style={{ top: getIOSStatusBarHeight() }}
        onPress={screen.close}
      >
        <Icon name="times" size={20} gapWidth={0} />
      </CloseButton>
    </Wrapper>
  );
}
