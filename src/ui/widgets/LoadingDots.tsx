/*
 * Shows three dots that blink one after another without end, using declarative keyframes instead
 * of timers or React state.
 */
import type { CSSAnimationKeyframes } from 'react-native-reanimated';

import { colors } from '@/ui/tokens';
import { Dot, Row } from './LoadingDots.styles';

// A dot brightens and fades while its time runs with an ease-in-out curve; the uneven steps are that curve.
const blink: CSSAnimationKeyframes = {
  '0%': { opacity: 0 },
  '33%': { opacity: 0.2 },
  '50%': { opacity: 0.4 },
  '67%': { opacity: 0.8 },
  '100%': { opacity: 0 },
};

/**
 * Each dot starts 100 ms after the one before and, as all cycles last 1000 ms, keeps that
 * distance. The values also serve as React keys, so they must differ from each other.
 */
const DELAYS_MS = [0, 100, 200];

type LoadingDotsProps = { size?: 'small' | 'medium'; color?: string };

export function LoadingDots({ size = 'small', color = colors.neutral[7] }: LoadingDotsProps) {
  return (
    <Row $isSmall={size === 'small'}>
      {DELAYS_MS.map((delay) => (
        <Dot
          key={delay}
          $isSmall={size === 'small'}
          $color={color}
          style={{
            animationName: blink,
            animationDuration: '1000ms',
            animationDelay: `${delay}ms`,
            animationTimingFunction: 'linear',
            animationIterationCount: 'infinite',
          }}
        />
      ))}
    </Row>
  );
}
