import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, LogBox, View } from 'react-native';

import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { ContentComponentWrapper, Mask } from './Popover.styles';
import { setPopoverPosition } from './popoverPlacement';

// A box is opened with its content and its trigger, and many other screens are opened with handlers.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** The box of a pressed trigger, over a clear mask that closes it. */
export function PopoverModal() {
  const { children, type, triggerRef, sheetTop, hidePopover, width = '227px' } = useRouteParams(ROUTE_NAME_MAP.POPOVER);
  const screen = useScreen();
  const [left, setLeft] = useState<number>();
  const [top, setTop] = useState<number>();

  function place({ nativeEvent }: LayoutChangeEvent) {
    setPopoverPosition({
      type,
      triggerRef,
      containerHeight: nativeEvent.layout.height,
      setContainerX: setLeft,
      setContainerY: (y) => setTop(y + sheetTop),
    });
  }

  // The phone's back key closes the box without a press on the mask.
  const isClosed = useRef(false);
  useEffect(
    () => () => {
      if (!isClosed.current) hidePopover();
    },
    [hidePopover],
  );

  function close() {
    isClosed.current = true;
    hidePopover();
    screen.close();
  }

  return (
    <Mask testID="popover-mask" onPress={close}>
      <ContentComponentWrapper
        $isShow={left !== undefined && top !== undefined}
        $left={left ?? 0}
        $top={top ?? 0}
        $width={width}
        onLayout={place}
      >
        <View>{children}</View>
      </ContentComponentWrapper>
    </Mask>
  );
}
