import { colors } from '@/ui/tokens';

export type ButtonType = 'flat' | 'solid' | 'outline';
export type ButtonLevel = 'primary' | 'secondary' | 'danger';

type ButtonState = {
  type: ButtonType;
  level: ButtonLevel;
  isPressed: boolean;
  isLoading: boolean;
  isPureIcon: boolean;
};

type ButtonLook = { background: string; border: string; text: string; icon: string };

const { primary, danger, neutral } = colors;

const FLAT = {
  primary: { rest: primary[5], pressed: primary[7], tint: 'rgba(30, 159, 210, 0.32)' },
  // The pressed grey is lighter, not darker.
  secondary: { rest: neutral[7], pressed: neutral[3], tint: 'rgba(89, 89, 89, 0.32)' },
  danger: { rest: danger[5], pressed: danger[7], tint: 'rgba(244, 81, 30, 0.32)' },
};

const SOLID = {
  primary: { rest: primary[5], active: primary[7] },
  secondary: { rest: primary[5], active: primary[7] },
  danger: { rest: danger[5], active: danger[7] },
};

const OUTLINE = {
  primary: { border: primary[5], active: primary[1], text: primary[5] },
  secondary: { border: neutral[5], active: neutral[3], text: neutral[7] },
  danger: { border: danger[5], active: danger[1], text: danger[5] },
};

export function getButtonLook({ type, level, isPressed, isLoading, isPureIcon }: ButtonState): ButtonLook {
  const isActive = isPressed || isLoading;

  if (type === 'flat') {
    const { rest, pressed, tint } = FLAT[level];
    const content = isPressed && !isPureIcon && !isLoading ? pressed : rest;
    return {
      background: isPressed && isPureIcon ? tint : 'transparent',
      border: 'transparent',
      text: content,
      icon: content,
    };
  }
  if (type === 'outline') {
    const { border, active, text } = OUTLINE[level];
    return { background: isActive ? active : neutral[0], border, text, icon: text };
  }
  const { rest, active } = SOLID[level];
  return { background: isActive ? active : rest, border: 'transparent', text: neutral[0], icon: neutral[0] };
}
