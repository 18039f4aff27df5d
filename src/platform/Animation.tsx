import LottieView, { type AnimationObject } from 'lottie-react-native';

export type AnimationProps = {
  source: AnimationObject;
  width: number;
  height: number;
  /** Fills the box and crops what is over, instead of fitting into it. */
  isCover?: boolean;
};

/** Plays an animation document in a loop. */
export function Animation({ source, width, height, isCover = false }: AnimationProps) {
  return (
    <LottieView
      source={source}
      autoPlay
      loop
      resizeMode={isCover ? 'cover' : 'contain'}
      renderMode={isCover ? 'HARDWARE' : 'AUTOMATIC'}
      style={{ width, height }}
    />
  );
}
