import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, type HostInstance, type NativeTouchEvent, Pressable } from 'react-native';

import { isIOS } from '@/core/config';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Content, Text, Title } from './Popover.styles';
import { PopoverLink } from './PopoverLink';
import type { PopoverType } from './popoverPlacement';

/** Live objects, so these parameters are never stored nor carried in a link. */
export type PopoverRouteParams = {
  type: PopoverType;
  triggerRef: { readonly current: HostInstance | null };
  /** Where the sheet begins that holds the trigger. */
  sheetTop: number;
  children: ReactNode;
  hidePopover: () => void;
  width?: string;
};

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Popover: PopoverRouteParams;
  }
}

/** An iPhone measures what lies in a sheet from the sheet's own upper edge. */
function getSheetTop({ pageY = 0, screenY = pageY }: Partial<NativeTouchEvent> & { screenY?: number }): number {
  return isIOS ? screenY - pageY : 0;
}

export type PopoverHandle = { handleHidePopover: () => void };

type PopoverProps = {
  type: PopoverType;
  /** The trigger's drawing, which is told `isFocus` while its box is open. */
  children: ReactElement<{ isFocus?: boolean }>;
  contentComponent: ReactElement;
  ref?: Ref<PopoverHandle>;
};

export function Popover({ type, children, contentComponent, ref }: PopoverProps) {
  const triggerRef = useRef<HostInstance>(null);
  const [isFocus, setIsFocus] = useState(false);
  const hidePopover = () => setIsFocus(false);
  useImperativeHandle(ref, () => ({ handleHidePopover: () => setIsFocus(false) }), []);

  function showPopover({ nativeEvent }: GestureResponderEvent) {
    setIsFocus(true);
    const sheetTop = getSheetTop(nativeEvent);
    navigate(ROUTE_NAME_MAP.POPOVER, { type, triggerRef, sheetTop, children: contentComponent, hidePopover });
  }

  return (
    <Pressable ref={triggerRef} onPress={showPopover}>
      {cloneElement(children, { isFocus })}
    </Pressable>
  );
}

Popover.displayName = 'Popover';
Popover.Title = Title;
Popover.Content = Content;
Popover.Text = Text;
Popover.Link = PopoverLink;
