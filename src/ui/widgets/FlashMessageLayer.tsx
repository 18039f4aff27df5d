import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { announce } from './announce';
import { appearAndLeave } from './Notify';
import { Description, Title, Wrapper } from './Notify.styles';

export type FlashMessage = {
  message: string;
  description?: string;
  /** Taken for callers that pass it; all messages look the same. */
  type?: 'success' | 'info' | 'danger';
};

export type FlashMessageHandle = { showMessage: (message: FlashMessage) => void };

type FlashMessageLayerProps = {
  ref: Ref<FlashMessageHandle>;
  /** The distance to the lower edge of the view that holds the layer. */
  bottom?: number;
};

const DISPLAY_TIME_MS = 3000;

/**
 * A screen's own short notices, over its content: draw the layer last in the screen, and call `showMessage` of its
 * handle. Unlike those of `Notify` they leave with the screen.
 */
export function FlashMessageLayer({ ref, bottom = 16 }: FlashMessageLayerProps) {
  const [shown, setShown] = useState<FlashMessage | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(ref, () => ({
    showMessage: (message) => {
      clearTimeout(timer.current);
      setShown({ ...message });
      announce(message.message, message.description);
      timer.current = setTimeout(() => setShown(null), DISPLAY_TIME_MS);
    },
  }));
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!shown) return null;
  return (
    <Wrapper
      testID="flash-message"
      pointerEvents="none"
      $bottom={bottom}
      style={{
        animationName: appearAndLeave,
        animationDuration: `${DISPLAY_TIME_MS}ms`,
        animationTimingFunction: 'linear',
        animationFillMode: 'forwards',
      }}
    >
      <Title $hasDescription={Boolean(shown.description)}>{shown.message}</Title>
      {Boolean(shown.description) && <Description>{shown.description}</Description>}
    </Wrapper>
  );
}
