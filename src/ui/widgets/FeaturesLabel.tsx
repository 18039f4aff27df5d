import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Popover, type PopoverType, QuestionPopover } from '@/ui/popover';
import { colors } from '@/ui/tokens';
import { Container, Description, Name, PopoverWrap, TextWrap } from './FeaturesLabel.styles';

export type FeaturesLabelProps = {
  text?: string;
  /** A second, lighter line. */
  desc?: string;
  /** As the server names it: with or without "ov-icon-" in front. */
  iconName?: string;
  type?: 'facility' | 'line' | 'solid';
  size?: number;
  color?: string;
  gapWidth?: number;
  /** What a place lacks is struck through. That line can't be heard, so the words aren't read out. */
  isSupported?: boolean;
  /** Explains the label behind a question mark. */
  popoverContent?: string;
  popoverPosition?: PopoverType;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function FeaturesLabel({
  text,
  desc,
  iconName = 'ov-icon-star',
  type = 'facility',
  size = 20,
  color = colors.neutral[7],
  gapWidth = 8,
  isSupported = true,
  popoverContent,
  popoverPosition,
  style,
  testID,
}: FeaturesLabelProps) {
  return (
    <Container aria-hidden={!isSupported} style={style} testID={testID}>
      <Icon type={type} name={iconName.replace('ov-icon-', '')} size={size} color={color} gapWidth={gapWidth} />
      <TextWrap>
        <Name $isSupported={isSupported}>{text}</Name>
        {!!desc && <Description>{desc}</Description>}
      </TextWrap>
      {!!popoverContent && (
        <PopoverWrap>
          <QuestionPopover type={popoverPosition} contentComponent={<Popover.Text>{popoverContent}</Popover.Text>} />
        </PopoverWrap>
      )}
    </Container>
  );
}
