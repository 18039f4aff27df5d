/*
 * Draws a pressable that takes an equal share of its row and hands its press state down, so the
 * face changes colour while a finger rests on it.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { colors } from '@/ui/tokens';
import { ButtonContent } from './blocks/Footer.styles';

/**
 * Without style in the props, no caller can replace the flex that keeps the buttons equally wide.
 */
type FooterButtonProps = Omit<PressableProps, 'children' | 'style'> & { children: ReactNode };

/** One of the equally wide buttons of the bar. */
export function FooterButton({ children, ...rest }: FooterButtonProps) {
  return (
    <Pressable {...rest} style={{ flex: 1 }}>
      {({ pressed }) => (
        <ButtonContent style={{ backgroundColor: pressed ? colors.primary[1] : colors.neutral[0] }}>
          {children}
        </ButtonContent>
      )}
    </Pressable>
  );
}
