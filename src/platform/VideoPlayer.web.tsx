import { useEffect, useRef } from 'react';

import { getVideoAddress } from './videoAddress';

export const VideoPlayer: typeof import('./VideoPlayer').VideoPlayer = ({ videoId, width, height, isPlaying }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  function follow() {
    const order = { event: 'command', func: isPlaying ? 'playVideo' : 'pauseVideo', args: [] };
    frame.current?.contentWindow?.postMessage(JSON.stringify(order), 'https://www.youtube.com');
  }
  useEffect(follow);

  return (
    <iframe
      ref={frame}
      title={videoId}
      src={getVideoAddress(videoId)}
      allow="autoplay; fullscreen"
      referrerPolicy="strict-origin-when-cross-origin"
      onLoad={follow}
      style={{ width, height, border: 0 }}
    />
  );
};
