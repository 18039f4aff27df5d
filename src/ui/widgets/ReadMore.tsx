import { Children, type ReactNode, useEffect, useState } from 'react';

import { ZuRivivere } from '@/core/tracking';
import { ChildrenBox, Wrapper } from './ReadMore.styles';
import { SEE_MORE_BUTTON_HEIGHT, SEE_MORE_BUTTON_HEIGHT_SMALL, SeeMore } from './SeeMore';

export const DEFAULT_HEIGHT_LIMIT = 450;

type ContainerProps = {
  children: ReactNode;
  expanded: boolean;
  toggleExpanded: () => void;
  showEventName?: string;
};

type LimitedHeightProps = ContainerProps & {
  maxHeight?: number;
  /** The bar sits inside the container instead of hanging below it. */
  isDynamic?: boolean;
  /** Leaves no room for the bar under folded content. */
  isCancelBlankPaddingBottom?: boolean;
  isSmallSizeButtonText?: boolean;
};

type ReadMoreProps = Omit<LimitedHeightProps, 'expanded' | 'toggleExpanded'> & {
  defaultExpanded?: boolean;
  /** Folds to this many children instead of a height. */
  minChildrenNumber?: number;
  clickEventName?: string;
  onButtonPress?: (isExpanded: boolean) => void;
};

export function ReadMore({
  defaultExpanded = false,
  minChildrenNumber,
  clickEventName = '',
  onButtonPress,
  ...rest
}: ReadMoreProps) {
  const [expanded, setExpanded] = useState(defaultExpanded);

  const toggleExpanded = () => {
    onButtonPress?.(!expanded);
    setExpanded(!expanded);
    if (clickEventName !== '') ZuRivivere.logEvent(clickEventName, { group: expanded ? 'less' : 'more' });
  };

  return minChildrenNumber ? (
    <LimitedNumberContainer
      minChildrenNumber={minChildrenNumber}
      showEventName={rest.showEventName}
      expanded={expanded}
      toggleExpanded={toggleExpanded}
    >
      {rest.children}
    </LimitedNumberContainer>
  ) : (
    <LimitedHeightContainer {...rest} expanded={expanded} toggleExpanded={toggleExpanded} />
  );
}

function LimitedHeightContainer({
  children,
  maxHeight = DEFAULT_HEIGHT_LIMIT,
  expanded,
  toggleExpanded,
  showEventName = '',
  isDynamic = false,
  isCancelBlankPaddingBottom = false,
  isSmallSizeButtonText = false,
}: LimitedHeightProps) {
  const [height, setHeight] = useState(0);
  const isOverflowing = height > maxHeight;
  useShowEvent(isOverflowing, showEventName);

  const barHeight = isSmallSizeButtonText ? SEE_MORE_BUTTON_HEIGHT_SMALL : SEE_MORE_BUTTON_HEIGHT;
  const hasRoomForBar = isDynamic && (expanded || !isCancelBlankPaddingBottom);
  return (
    <Wrapper $paddingBottom={hasRoomForBar ? barHeight : 0} $marginBottom={0}>
      <ChildrenBox $maxHeight={expanded ? undefined : maxHeight}>
        {/* The inner view keeps its full height while the box clips it, also when pictures arrive late. */}
        <Wrapper $paddingBottom={0} $marginBottom={0} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
          {children}
        </Wrapper>
      </ChildrenBox>
      {isOverflowing && (
        <SeeMore
          expanded={expanded}
          onButtonPress={toggleExpanded}
          isDynamic={isDynamic}
          isSmallSizeButtonText={isSmallSizeButtonText}
        />
      )}
    </Wrapper>
  );
}

function LimitedNumberContainer({
  children,
  minChildrenNumber,
  expanded,
  toggleExpanded,
  showEventName = '',
}: ContainerProps & { minChildrenNumber: number }) {
  const all = Children.toArray(children);
  const hasMore = all.length > minChildrenNumber;
  useShowEvent(hasMore, showEventName);

  return (
    <Wrapper $paddingBottom={0} $marginBottom={hasMore ? SEE_MORE_BUTTON_HEIGHT : 0}>
      {expanded ? all : all.slice(0, minChildrenNumber)}
      {hasMore && <SeeMore expanded={expanded} onButtonPress={toggleExpanded} />}
    </Wrapper>
  );
}

function useShowEvent(isShown: boolean, eventName: string) {
  useEffect(() => {
    if (isShown && eventName !== '') ZuRivivere.logEvent(eventName);
  }, [isShown, eventName]);
}
