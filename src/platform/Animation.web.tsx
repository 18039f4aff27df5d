import { lazy, Suspense } from 'react';
import { View } from 'react-native';

// The player is as large as the rest of the app, so it comes with the first animation.
const Player = lazy(async () => {
  const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react');
  // Without this the player fetches its engine from an outside host.
  setWasmUrl('/dotlottie-player.wasm');
  return { default: DotLottieReact };
});

export const Animation: typeof import('./Animation').Animation = ({ source, width, height, isCover = false }) => (
  <View style={{ width, height }}>
    <Suspense fallback={null}>
      <Player
        data={JSON.stringify(source)}
        autoplay
        loop
        layout={{ fit: isCover ? 'cover' : 'contain', align: [0.5, isCover ? 0 : 0.5] }}
        style={{ width, height }}
      />
    </Suspense>
  </View>
);
