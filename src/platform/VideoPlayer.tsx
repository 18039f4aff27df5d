import { useEffect, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { getVideoAddress } from './videoAddress';

export type VideoPlayerProps = {
  /** The video's id on YouTube. */
  videoId: string;
  width: number;
  height: number;
  isPlaying: boolean;
  /** The page that the video counts as shown on: the service refuses players that name none. */
  referrer: string;
};

/** A YouTube video. */
export function VideoPlayer({ videoId, width, height, isPlaying, referrer }: VideoPlayerProps) {
  const view = useRef<WebView>(null);
  const follow = `document.querySelector('video')?.${isPlaying ? 'play' : 'pause'}(); true;`;
  useEffect(() => view.current?.injectJavaScript(follow), [follow]);

  return (
    <WebView<object>
      ref={view}
      source={{ uri: getVideoAddress(videoId), headers: { Referer: referrer } }}
      style={{ flex: 0, width, height, backgroundColor: '#000000' }}
      scrollEnabled={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      onLoadEnd={() => view.current?.injectJavaScript(follow)}
      // The player's own links lead out of it; only the video itself belongs here.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || url === getVideoAddress(videoId)}
    />
  );
}
