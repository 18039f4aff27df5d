import { type ReactNode, useState } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Background, Content, Label } from './Button.styles';
import { type ButtonLevel, type ButtonType, getButtonLook } from './buttonLook';
import { LoadingDots } from './LoadingDots';

export type ButtonIcon = { type?: string; name?: string; color?: string };

export type ButtonProps = Omit<PressableProps, 'children' | 'style' | 'onPress' | 'disabled' | 'testID'> & {
  type?: ButtonType;
  size?: 'small' | 'medium' | 'large';
  shape?: 'rounded' | 'pill';
  level?: ButtonLevel;
  icon?: ButtonIcon;
  /** As wide as the parent instead of its content. */
  isFluid?: boolean;
  /** Shows dots in place of the content; presses still arrive. */
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function Button({
  type = 'solid',
  size = 'medium',
  shape = 'rounded',
  level = 'primary',
  icon = {},
  isFluid = false,
  isLoading = false,
  disabled = false,
  onPress,
  testID,
  children = '',
  ...rest
}: ButtonProps) {
  const [isHeld, setIsHeld] = useState(false);
  const isPureIcon = Boolean(icon.name) && !children;
  const look = getButtonLook({ type, level, isPressed: isHeld && !disabled, isLoading, isPureIcon });
  const iconColor = icon.color || look.icon;

  return (
    <Background
      accessibilityRole="button"
      // A loading button shows dots in place of its text, but keeps its name.
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={isLoading}
      {...rest}
      testID={testID}
      disabled={disabled}
      onPress={() => onPress?.()}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      $type={type}
      $size={size}
      $shape={shape}
      $isPureIcon={isPureIcon}
      $isFluid={isFluid}
      $isDisabled={disabled}
      $color={look.background}
      $borderColor={look.border}
    >
      <Content>
        {isLoading ? (
          <LoadingDots size={isPureIcon ? 'small' : 'medium'} color={look.text} />
        ) : (
          <>
            <Icon
              type={icon.type}
              name={icon.name}
              color={iconColor}
              size={isPureIcon ? 24 : 16}
              gapWidth={isPureIcon ? 0 : 4}
            />
            {!isPureIcon && (
              <Label testID={testID && `${testID}-title`} $size={size} $color={look.text}>
                {children}
              </Label>
            )}
          </>
        )}
      </Content>
    </Background>
  );
}
