import { Dimensions } from 'react-native';

import { Animation, type AnimationProps } from '@/platform/Animation';

const screen = Dimensions.get('screen');

/** A placeholder of the page that loads. It keeps the size the screen had at first. */
export function SkeletonLoading({ source }: Pick<AnimationProps, 'source'>) {
  return <Animation source={source} width={Math.round(screen.width)} height={Math.round(screen.height)} isCover />;
}
