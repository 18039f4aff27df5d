import {
  cloneElement,
  createContext,
  type ReactElement,
  type ReactNode,
  use,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  type HostInstance,
  type LayoutChangeEvent,
  type TextInputProps,
  useWindowDimensions,
  View,
} from 'react-native';

import { doNothing } from '@/core/utils';
import { keepFocus } from '@/platform/keepFocus';
import { keyboard } from '@/platform/keyboard';
import { ContentComponentWrapper, Mask, ModalWrapper } from './Popover.styles';
import { POPOVER_TYPES, setPopoverPosition } from './popoverPlacement';

type InputPopoverState = {
  isVisible: boolean;
  /** Nothing until the box has been placed. */
  containerX: number | null;
  containerY: number | null;
  activePopoverId: string | null;
  triggerRef: { readonly current: HostInstance | null };
  showPopover: (id: string, triggerView: HostInstance | null) => void;
  hidePopover: () => void;
  updatePosition: (x: number | null, y: number | null) => void;
  setContainerXPosition: (x: number) => void;
  setContainerYPosition: (y: number) => void;
  keyboardHeight: number;
};

const InputPopoverContext = createContext<InputPopoverState>({
  isVisible: false,
  containerX: null,
  containerY: null,
  activePopoverId: null,
  triggerRef: { current: null },
  showPopover: doNothing,
  hidePopover: doNothing,
  updatePosition: doNothing,
  setContainerXPosition: doNothing,
  setContainerYPosition: doNothing,
  keyboardHeight: 0,
});

export const useInputPopover = () => use(InputPopoverContext);

export function InputPopoverProvider({ children }: { children: ReactNode }) {
  const [activePopoverId, setActivePopoverId] = useState<string | null>(null);
  const [containerX, setContainerX] = useState<number | null>(null);
  const [containerY, setContainerY] = useState<number | null>(null);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  const triggerRef = useRef<HostInstance | null>(null);

  useEffect(() => keyboard.subscribe({ onShow: setKeyboardHeight, onHide: () => setKeyboardHeight(0) }), []);

  function showPopover(id: string, triggerView: HostInstance | null) {
    triggerRef.current = triggerView;
    setActivePopoverId(id);
  }

  function hidePopover() {
    triggerRef.current = null;
    setActivePopoverId(null);
    setContainerX(null);
    setContainerY(null);
  }

  function updatePosition(x: number | null, y: number | null) {
    if (x !== null) setContainerX(x);
    if (y !== null) setContainerY(y);
  }

  return (
    <InputPopoverContext
      value={{
        isVisible: activePopoverId !== null,
        containerX,
        containerY,
        activePopoverId,
        triggerRef,
        showPopover,
        hidePopover,
        updatePosition,
        setContainerXPosition: setContainerX,
        setContainerYPosition: setContainerY,
        keyboardHeight,
      }}
    >
      {children}
    </InputPopoverContext>
  );
}

type FocusHandlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Shows a hint while the text box inside it has the focus. */
export function InputPopoverTrigger({
  children,
  popoverId,
}: {
  children: ReactElement<FocusHandlers>;
  popoverId: string;
}) {
  const { showPopover, hidePopover } = useInputPopover();
  const [wrapper, setWrapper] = useState<HostInstance | null>(null);
  const { onFocus, onBlur } = children.props;

  const handlers: FocusHandlers = {
    onFocus: (event) => {
      onFocus?.(event);
      showPopover(popoverId, wrapper);
    },
    onBlur: (event) => {
      onBlur?.(event);
      hidePopover();
    },
  };

  // Android drops views that only wrap others, and then there is nothing to measure.
  return (
    <View ref={setWrapper} collapsable={false}>
      {cloneElement(children, handlers)}
    </View>
  );
}

type InputPopoverModalProps = { popoverId: string; width?: string; children: ReactNode };

/** The hint's box, laid over the form it stands beside: draw it last in the form's screen. */
export function InputPopoverModal({ popoverId, width = '227px', children }: InputPopoverModalProps) {
  const popover = useInputPopover();
  const { height: windowHeight } = useWindowDimensions();
  const layer = useRef<HostInstance>(null);
  if (!popover.isVisible || popover.activePopoverId !== popoverId) return null;

  const { triggerRef, containerX, containerY, keyboardHeight } = popover;

  function place({ nativeEvent }: LayoutChangeEvent) {
    const triggerTop = triggerRef.current?.getBoundingClientRect().y ?? 0;
    const isInUpperHalf = triggerTop < (windowHeight - keyboardHeight) / 2;
    setPopoverPosition({
      type: isInUpperHalf ? POPOVER_TYPES.RIGHT_BOTTOM : POPOVER_TYPES.RIGHT_TOP,
      triggerRef,
      containerHeight: nativeEvent.layout.height,
      setContainerX: popover.setContainerXPosition,
      // A header may stand above the layer.
      setContainerY: (y) => popover.setContainerYPosition(y - (layer.current?.getBoundingClientRect().y ?? 0)),
    });
  }

  return (
    <ModalWrapper ref={layer} collapsable={false}>
      <Mask {...keepFocus} testID={`${popoverId}-mask`} onPress={popover.hidePopover}>
        {keyboardHeight > 0 && (
          <ContentComponentWrapper
            $isShow={containerX !== null && containerY !== null}
            $left={containerX ?? 0}
            $top={containerY ?? 0}
            $width={width}
            onLayout={place}
          >
            <View>{children}</View>
          </ContentComponentWrapper>
        )}
      </Mask>
    </ModalWrapper>
  );
}
