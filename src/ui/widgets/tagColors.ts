import { colors } from '@/ui/tokens';

export type TagColorProps = {
  type?: 'primary' | 'success' | 'warning' | 'danger' | 'neutral';
  styleType?: 'solid' | 'outline';
  /** Alpha of the border and the background; `true` is a fixed one. */
  opacity?: boolean | number;
  textColor?: string;
  backgroundColor?: string;
};

const { primary, success, warning, danger, neutral } = colors;

const TAG_COLORS = {
  solid: {
    primary: { background: primary[7], border: primary[7], text: neutral[0] },
    success: { background: success[0], border: success[0], text: success[5] },
    warning: { background: warning[0], border: warning[0], text: warning[5] },
    danger: { background: danger[5], border: danger[5], text: neutral[0] },
    neutral: { background: neutral[9], border: neutral[9], text: neutral[0] },
  },
  outline: {
    primary: { background: primary[0], border: primary[5], text: primary[5] },
    success: { background: success[0], border: success[5], text: success[5] },
    warning: { background: warning[0], border: warning[5], text: warning[6] },
    danger: { background: danger[0], border: danger[5], text: danger[5] },
    neutral: { background: neutral[2], border: neutral[5], text: neutral[7] },
  },
};

export function getSafeOpacity(opacity: number): number {
  return Math.min(1, Math.max(0, opacity));
}

export function toHEX(share: number): string {
  return Math.round(share * 255)
    .toString(16)
    .padStart(2, '0');
}

/** The last two digits of an eight-digit colour, or none for an opaque one. */
function getOpacity(opacity: boolean | number): string {
  if (!opacity) return '';
  return opacity === true ? 'CC' : toHEX(getSafeOpacity(opacity));
}

export function getTagColors({
  type = 'primary',
  styleType = 'outline',
  opacity = false,
  textColor = '',
  backgroundColor = '',
}: TagColorProps) {
  const { background, border, text } = TAG_COLORS[styleType][type];
  const alpha = getOpacity(opacity);
  return {
    background: backgroundColor || background + alpha,
    border: border + (alpha || (styleType === 'outline' ? '29' : '')),
    text: textColor || text,
  };
}
