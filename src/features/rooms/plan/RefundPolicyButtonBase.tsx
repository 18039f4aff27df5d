/*
 * Draws one line of refund terms, an icon beside a text that can be pressed.
 */
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Line, LineIcon } from './planCard.styles';
import { RefundText } from './RefundPolicyButtonBase.styles';

type RefundPolicyButtonBaseProps = {
  buttonText: string;
  iconType: 'check' | 'exclamation';
  /**
   * The text takes the link role only when a handler is given.
   */
  onPress?: () => void;
  /** On a package card the line is no link. */
  fromPackageView?: boolean;
};

export function RefundPolicyButtonBase({
  buttonText,
  iconType,
  onPress,
  fromPackageView = false,
}: RefundPolicyButtonBaseProps) {
  // One colour serves the icon, the text and its underline, so the three can't drift apart.
  const color = iconType === 'check' ? colors.success[5] : colors.neutral[7];
  return (
    <Line>
      <LineIcon>
        <Icon type="solid" name={`${iconType}-circle`} size={16} color={color} gapWidth={fromPackageView ? 0 : 4} />
      </LineIcon>
      <RefundText $color={color} $isLink={!fromPackageView} role={onPress && 'link'} onPress={onPress}>
        {buttonText}
      </RefundText>
    </Line>
  );
}
