/*
 * Shows a title row that unfolds a Markdown answer below it. The open state lives here, starts
 * closed and is reported to the caller after each toggle. Layout animation moves the frame, while
 * transitions of the same length turn the arrow and tint the row.
 */
import { useState } from 'react';
import { LayoutAnimation, Pressable, type PressableProps } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Markdown } from '../Markdown';
import {
  AccordionDetail,
  AccordionSummary,
  AccordionTitle,
  ArrowIcon,
  TRANSITION_MS,
  Wrapper,
} from './Accordion.styles';

type AccordionProps = Omit<PressableProps, 'onPress' | 'children' | 'style'> & {
  title: string;
  /** Markdown. */
  content: string;
  onPress?: (isOpen: boolean) => void;
  /** A press on the answer does nothing. */
  isOpenedByTitle?: boolean;
};

const unfold = LayoutAnimation.create(
  TRANSITION_MS,
  LayoutAnimation.Types.easeInEaseOut,
  LayoutAnimation.Properties.scaleY,
);

/**
 * Names a single property, so other style changes of that view take effect at once.
 */
const turning = (property: 'backgroundColor' | 'transform') => ({
  transitionProperty: property,
  transitionDuration: TRANSITION_MS,
});

/** A question that opens to show its answer. */
export function Accordion({ title, content, onPress, isOpenedByTitle = false, ...rest }: AccordionProps) {
  const [isOpen, setIsOpen] = useState(false);

  // The animation is set up before the state changes, because it applies to the next layout.
  // isOpen still holds the old value here, so the caller gets the new one as !isOpen: true on the
  // first press.
  function toggle() {
    LayoutAnimation.configureNext(unfold);
    setIsOpen(!isOpen);
    onPress?.(!isOpen);
  }

  const button = { role: 'button', 'aria-expanded': isOpen, onPress: toggle } as const;
  const summary = (
    <AccordionSummary
      style={{ ...turning('backgroundColor'), backgroundColor: isOpen ? colors.primary[0] : colors.neutral[1] }}
    >
      <AccordionTitle>{title}</AccordionTitle>
      <ArrowIcon style={{ ...turning('transform'), transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
        <Icon name="chevron-down" size={16} gapWidth={0} color={colors.neutral[6]} />
      </ArrowIcon>
    </AccordionSummary>
  );
  // The button props go to either the frame or the title row, so one press toggles once. When the
  // title has them, the frame also gives up keyboard focus.
  return (
    <Wrapper {...rest} {...(isOpenedByTitle ? { focusable: false } : button)}>
      {!!isOpenedByTitle && <Pressable {...button}>{summary}</Pressable>}
      {!isOpenedByTitle && summary}
      {!!isOpen && (
        <AccordionDetail>
          <Markdown source={content} />
        </AccordionDetail>
      )}
    </Wrapper>
  );
}
