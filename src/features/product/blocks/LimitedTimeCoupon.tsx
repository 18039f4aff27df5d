/*
 * Decides whether the visitor has a coupon to offer, then counts down its last seconds and lets it
 * be copied. The outer component reads the store and works out the end of the offer; the inner one
 * owns the countdown and removes itself at zero. Times are in seconds, as in the store, while
 * `Date.now()` gives milliseconds and is divided.
 */
import { useEffect, useState } from 'react';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { formatCountdown } from '@/core/time';
import { useAppSelector } from '@/data/store';
import { clipboard } from '@/platform/clipboard';
import { keyboard } from '@/platform/keyboard';
import type { FlashMessage } from '@/ui/widgets/FlashMessageLayer';
import { Accent, Band, CopyButton, CopyText, Text } from './LimitedTimeCoupon.styles';

const LIFE_SECONDS = 24 * 60 * 60;

export type LimitedTimeCouponProps = {
  /** Of the screen's own layer of notices. */
  showFlashMessage: (message: FlashMessage) => void;
};

/** A new visitor's own discount code, for a day and until the first booking. Only the Chinese app offers it. */
export function LimitedTimeCoupon({ showFlashMessage }: LimitedTimeCouponProps) {
  const { locale } = useLocale();
  const { lastBookingTime, trackingResponse } = useAppSelector((state) => state.app);
  const coupon = trackingResponse?.coupon;
  if (locale !== LOCALE_ZH_TW || lastBookingTime !== null || !coupon?.code) return null;

  // Counted from the creation time; the coupon's own expiry plays no part.
  const expiresAt = coupon.createTimestamp + LIFE_SECONDS;
  // The state of `Offer` is set once, on mount. The key remounts it for a coupon with another end,
  // so that the countdown does not start from the old one.
  return <Offer key={expiresAt} code={coupon.code} expiresAt={expiresAt} showFlashMessage={showFlashMessage} />;
}

type OfferProps = LimitedTimeCouponProps & { code: string; expiresAt: number };

function Offer({ code, expiresAt, showFlashMessage }: OfferProps) {
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(expiresAt));
  // Written as a negation so that NaN, from a missing timestamp, also counts as over.
  const isOver = !(secondsLeft > 0);

  useEffect(() => {
    if (isOver) return undefined;
    // Reads the clock again instead of subtracting one, so late or skipped ticks do not make the
    // countdown drift. At zero `isOver` changes and the cleanup stops the interval.
    const timer = setInterval(() => setSecondsLeft(getSecondsLeft(expiresAt)), 1000);
    return () => clearInterval(timer);
  }, [isOver, expiresAt]);

  function copy() {
    // It would hide the notice.
    keyboard.dismiss();
    showFlashMessage({ message: '複製成功', description: `已索取折扣碼 “${code}”`, type: 'success' });
    clipboard.copy(code);
  }

  if (isOver) return null;
  return (
    <Band testID="limited-time-coupon">
      <Text>
        索取<Accent>限時</Accent>折抵碼！ 剩下 {formatCountdown(secondsLeft)}
      </Text>
      <CopyButton testID="limited-time-coupon-copy" role="button" onPress={copy}>
        {({ pressed }) => <CopyText $isPressed={pressed}>複製</CopyText>}
      </CopyButton>
    </Band>
  );
}

/**
 * Rounds down: 59.9 seconds show as 59, and with 0.4 left the offer is already over.
 */
const getSecondsLeft = (expiresAt: number) => Math.floor(expiresAt - Date.now() / 1000);
