import type { CSSAnimationKeyframes } from 'react-native-reanimated';

import { AboveEverything } from '@/platform/AboveEverything';
import { deviceInfo } from '@/platform/deviceInfo';
import { announce } from './announce';
import { Description, Title, Wrapper } from './Notify.styles';
import { createNoticeStore } from './noticeStore';

type Toast = {
  title: string;
  description?: string;
  /** Over the map, which has no bar below the toast. */
  isFromMap?: boolean;
};

const DISPLAY_TIME_MS = 3000;

// The first and last tenth of a progress that eases in and out.
export const appearAndLeave: CSSAnimationKeyframes = {
  '0%': { opacity: 0 },
  '19%': { opacity: 1 },
  '81%': { opacity: 1 },
  '100%': { opacity: 0 },
};

const store = createNoticeStore<Toast & { id: number }>();
let lastId = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

function show(toast: Toast) {
  clearTimeout(timer);
  lastId += 1;
  store.set({ ...toast, id: lastId });
  announce(toast.title, toast.description);
  timer = setTimeout(() => store.set(null), DISPLAY_TIME_MS);
}

function NotifyRoot() {
  const toast = store.useNotice();
  if (!toast) return null;

  return (
    // Each notice comes anew, above a sheet that has opened since the last one.
    <AboveEverything key={toast.id}>
      <Wrapper
        testID="notify"
        // `announce` has said it. An iPhone's reader would go to each new overlay, and lose its place.
        accessibilityElementsHidden
        pointerEvents="none"
        $bottom={16 + (toast.isFromMap ? 0 : 56) + (deviceInfo.hasNotch ? 34 : 0)}
        style={{
          animationName: appearAndLeave,
          animationDuration: `${DISPLAY_TIME_MS}ms`,
          animationTimingFunction: 'linear',
          animationFillMode: 'forwards',
        }}
      >
        <Title $hasDescription={Boolean(toast.description)}>{toast.title}</Title>
        {Boolean(toast.description) && <Description>{toast.description}</Description>}
      </Wrapper>
    </AboveEverything>
  );
}

/** The toast: the root view draws `<Notify />` once, any code calls `Notify.show`. */
export const Notify = Object.assign(NotifyRoot, { show });
