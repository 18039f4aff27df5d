import { useEffect, useState } from 'react';
import { Modal } from 'react-native';

import { isIOS } from '@/core/config';
import { useIsFocused } from '@/navigation';
import { Button } from './Button';
import { Backdrop, Content, Footer, LeftButtonWrap, Overlay, RightButtonWrap, Title, Wrap } from './OVModal.styles';

type DialogButton = { text?: string; onPress?: () => void; isDanger?: boolean };

export type OVModalProps = {
  isVisible?: boolean;
  title?: string;
  message?: string;
  positiveButton?: DialogButton & { isLoading?: boolean };
  negativeButton?: DialogButton;
  onBackdropPress?: () => void;
};

const isGiven = (button: DialogButton) => Object.keys(button).length > 0;

const SHEET_CLOSES_MS = 600;

/**
 * iOS refuses a dialog while a sheet is still sliding away, and nothing tries again. The screen below a sheet may get no
 * event for the end of that, so it goes by the clock.
 */
function useIsUncovered(): boolean {
  const isFocused = useIsFocused();
  const [maySheetShow, setMaySheetShow] = useState(false);
  if (isIOS && !isFocused && !maySheetShow) setMaySheetShow(true);
  useEffect(() => {
    if (!isFocused || !maySheetShow) return undefined;
    const timer = setTimeout(() => setMaySheetShow(false), SHEET_CLOSES_MS);
    return () => clearTimeout(timer);
  }, [isFocused, maySheetShow]);
  return isFocused && !maySheetShow;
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
  const isUncovered = useIsUncovered();

  return (
    <Modal
      visible={isVisible && isUncovered}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => {}}
    >
      <Overlay>
        <Backdrop onPress={() => onBackdropPress?.()} />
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
