import type { HostInstance } from 'react-native';

/** Where a box stands beside its trigger: the side it reaches to, and above or below. */
export const POPOVER_TYPES = Object.freeze({
  LEFT_TOP: 'LEFT_TOP',
  CENTER_TOP: 'CENTER_TOP',
  RIGHT_TOP: 'RIGHT_TOP',
  LEFT_BOTTOM: 'LEFT_BOTTOM',
  CENTER_BOTTOM: 'CENTER_BOTTOM',
  RIGHT_BOTTOM: 'RIGHT_BOTTOM',
});

export type PopoverType = keyof typeof POPOVER_TYPES;

export const MARGIN_TOP_FOR_POPOVER = 4;

/** The width the placement reckons with, whatever width a box is drawn with. */
export const POPOVER_CONTAINER_WIDTH = 224;

type Placement = {
  type: PopoverType;
  triggerRef: { readonly current: Pick<HostInstance, 'getBoundingClientRect'> | null };
  containerHeight: number;
  setContainerX: (x: number) => void;
  setContainerY: (y: number) => void;
};

/** Places a box beside its trigger, in screen pixels. It may reach past an edge of the screen. */
export function setPopoverPosition({ type, triggerRef, containerHeight, setContainerX, setContainerY }: Placement) {
  const trigger = triggerRef.current?.getBoundingClientRect();
  if (!trigger) return;

  if (type.startsWith('CENTER')) setContainerX(trigger.x + trigger.width / 2 - POPOVER_CONTAINER_WIDTH / 2);
  else if (type.startsWith('LEFT')) setContainerX(trigger.x + trigger.width - POPOVER_CONTAINER_WIDTH);
  else setContainerX(trigger.x);

  const isAbove = type.endsWith('TOP');
  setContainerY(
    isAbove
      ? trigger.y - containerHeight - MARGIN_TOP_FOR_POPOVER
      : trigger.y + trigger.height + MARGIN_TOP_FOR_POPOVER,
  );
}
