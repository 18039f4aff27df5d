import type { CSSAnimationKeyframes } from 'react-native-reanimated';

import { useLocale } from '@/core/locale';
import { AboveEverything } from '@/platform/AboveEverything';
import { deviceInfo } from '@/platform/deviceInfo';
import { ButtonTitle, ButtonWrapper, Title, Wrapper } from './FlashNoticeWithButton.styles';
import { FADE_MS, hide, onBlankPress, onRecoveryPress, show, undoNoticeStore } from './undoNotice';

const fadeIn: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };
const fadeOut: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0 } };

function NotifyRoot() {
  const { t } = useLocale();
  const notice = undoNoticeStore.useNotice();
  if (!notice) return null;

  const { backBtn } = notice;
  return (
    // Each notice comes anew, above a sheet that has opened since the last one.
    <AboveEverything key={notice.id}>
      <Wrapper
        testID="flash-notice"
        // As in `Notify`. A reader has to find the button, though.
        accessibilityElementsHidden={!backBtn}
        // The bar lies over the tabs, which a member presses right after the login.
        pointerEvents={backBtn ? 'auto' : 'none'}
        $bottom={deviceInfo.hasNotch ? 42 : 8}
        style={{
          animationName: notice.isLeaving ? fadeOut : fadeIn,
          animationDuration: `${FADE_MS}ms`,
          animationTimingFunction: 'ease-in-out',
          animationFillMode: 'forwards',
        }}
      >
        <Title>{notice.title}</Title>
        {!!backBtn && (
          <ButtonWrapper testID="flash-notice-undo" onPress={() => onRecoveryPress({ backBtn })}>
            <ButtonTitle>{t('member.remove_from_wishlist_return')}</ButtonTitle>
          </ButtonWrapper>
        )}
      </Wrapper>
    </AboveEverything>
  );
}

/** The undo bar: the root view draws `<FlashNoticeWithButton />` once, any code calls its functions. */
export const FlashNoticeWithButton = Object.assign(NotifyRoot, { show, hide, onBlankPress });
