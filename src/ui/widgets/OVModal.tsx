import { useEffect, useRef, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { isIOS } from '@/core/config';
import { useIsFocused } from '@/navigation';
import { Button } from './Button';
import { Backdrop, Content, Footer, LeftButtonWrap, Overlay, RightButtonWrap, Title, Wrap } from './OVModal.styles';

type DialogButton = { text?: string; onPress?: () => void; isDanger?: boolean };

export type OVModalProps = {
  isVisible?: boolean;
  title?: string;
  message?: string;
  /** While it is loading no other press counts: what is under way can't be called off. */
  positiveButton?: DialogButton & { isLoading?: boolean };
  negativeButton?: DialogButton;
  onBackdropPress?: () => void;
};

const isGiven = (button: DialogButton) => Object.keys(button).length > 0;

const IOS_CLOSES_MS = 600;
/** Longer than any dialog takes to appear: asking for one that is still on its way could end the app. */
const IOS_REFUSES_MS = 2000;

/**
 * iOS refuses a dialog while a sheet is still sliding away, and one that returns while it fades out leaves an unseen
 * layer that takes every touch. There may be no event for the end of either, so it goes by the clock. Over an open
 * picker iOS refuses a dialog too, and says nothing: one that never reports its `onShow` is asked for again.
 */
function useModalState(isVisible: boolean): Pick<ModalProps, 'visible' | 'onShow'> {
  const isFocused = useIsFocused();
  const [isClosing, setIsClosing] = useState(false);
  const isShown = isVisible && isFocused && !isClosing;
  const [wasShown, setWasShown] = useState(isShown);
  if (wasShown !== isShown) setWasShown(isShown);
  if (isIOS && !isClosing && (!isFocused || (wasShown && !isShown))) setIsClosing(true);
  useEffect(() => {
    if (!isFocused || !isClosing) return undefined;
    const timer = setTimeout(() => setIsClosing(false), IOS_CLOSES_MS);
    return () => clearTimeout(timer);
  }, [isFocused, isClosing]);

  const refusal = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (isIOS && isShown) refusal.current = setTimeout(() => setIsClosing(true), IOS_REFUSES_MS);
    return () => clearTimeout(refusal.current);
  }, [isShown]);
  return { visible: isShown, onShow: () => clearTimeout(refusal.current) };
}

/** The caller owns `isVisible`: no press, tap or back key closes the dialog by itself. */
export function OVModal({
  isVisible = false,
  title = '',
  message = '',
  positiveButton = {},
  negativeButton = {},
  onBackdropPress,
}: OVModalProps) {
  // A link may open another screen meanwhile; the question waits below it, with the screen that asked.
  const modalState = useModalState(isVisible);

  return (
    <Modal {...modalState} transparent statusBarTranslucent animationType="fade" onRequestClose={() => {}}>
      <Overlay>
        <Backdrop disabled={positiveButton.isLoading} onPress={() => onBackdropPress?.()} />
        <Wrap>
          {title !== '' && <Title>{title}</Title>}
          <Content>{message}</Content>
          <Footer>
            {isGiven(positiveButton) && (
              <RightButtonWrap>
                <Button
                  level={positiveButton.isDanger ? 'danger' : 'primary'}
                  isLoading={positiveButton.isLoading}
                  onPress={positiveButton.onPress}
                >
                  {positiveButton.text ?? 'None'}
                </Button>
              </RightButtonWrap>
            )}
            {isGiven(negativeButton) && (
              <LeftButtonWrap>
                <Button
                  type={negativeButton.isDanger ? 'solid' : 'outline'}
                  level={negativeButton.isDanger ? 'danger' : 'secondary'}
                  disabled={positiveButton.isLoading}
                  onPress={negativeButton.onPress}
                >
                  {negativeButton.text}
                </Button>
              </LeftButtonWrap>
            )}
          </Footer>
        </Wrap>
      </Overlay>
    </Modal>
  );
}
