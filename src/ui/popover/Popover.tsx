import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type HostInstance, Pressable } from 'react-native';

import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Content, Text, Title } from './Popover.styles';
import { PopoverLink } from './PopoverLink';
import type { PopoverType } from './popoverPlacement';

/** Live objects, so these parameters are never stored nor carried in a link. */
export type PopoverRouteParams = {
  type: PopoverType;
  triggerRef: { readonly current: HostInstance | null };
  children: ReactNode;
  hidePopover: () => void;
  width?: string;
};

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Popover: PopoverRouteParams;
  }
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

  function showPopover() {
    setIsFocus(true);
    navigate(ROUTE_NAME_MAP.POPOVER, { type, triggerRef, children: contentComponent, hidePopover });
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
