import { lazy, Suspense } from 'react';
import { View } from 'react-native';

// The player is large, so it comes with the first animation.
const Player = lazy(async () => {
  const library = await import('@lottiefiles/dotlottie-react').catch(() => undefined);
  // A new release takes its file away, and a weak line may lose it: then screens load without their animation.
  if (!library) return { default: () => <View /> };
  // Without this the player fetches its engine from an outside host.
  library.setWasmUrl('/dotlottie-player.wasm');
  return { default: library.DotLottieReact };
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
