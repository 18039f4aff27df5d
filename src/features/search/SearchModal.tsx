import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type PressableProps, useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { ICON_TYPE } from '@/core/config';
import { useLocale } from '@/core/locale';
import { useIsFocused } from '@/navigation';
import { addBackKeyListener } from '@/platform/backKey';
import {
  Backdrop,
  ButtonLabel,
  CloseButton,
  CloseIcon,
  Content,
  Field,
  FieldIcon,
  FieldRow,
  FieldText,
  HeaderRow,
  HeaderTitle,
  Layer,
  SearchButton,
  Sheet,
} from './SearchModal.styles';

const SLIDE_MS = 250;

type SearchModalProps = {
  children: ReactNode;
  isVisible?: boolean;
  /** Also called by the back key. */
  onBackdropPress?: () => void;
  /** Hangs below the property page's own header. */
  isFromProperty?: boolean;
  /** Above everything on the screen, or else within the view that holds the sheet. */
  coverScreen?: boolean;
  /** Taken for callers that pass it; the layout is the same. */
  hasStatusBarTop?: boolean;
};

/** A sheet that slides down from the top edge. */
export function SearchModal({
  children,
  isVisible = false,
  onBackdropPress = () => undefined,
  isFromProperty = false,
  coverScreen = false,
}: SearchModalProps) {
  const { top } = useSafeAreaInsets();
  const screen = useWindowDimensions();
  const slide = useSharedValue(0);
  // The sheet stays drawn until it has slid out.
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    slide.set(
      withTiming(isVisible ? 1 : 0, { duration: SLIDE_MS }, (isFinished) => {
        if (isFinished && !isVisible) scheduleOnRN(setIsDrawn, false);
      }),
    );
  }, [isVisible, slide]);

  const close = useEffectEvent(() => {
    onBackdropPress();
    return true;
  });
  // A picker or a link may open another screen above the sheet: that one then gets the key, and must not be covered.
  const isFocused = useIsFocused();
  useEffect(() => (isVisible && isFocused ? addBackKeyListener(() => close()) : undefined), [isVisible, isFocused]);

  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: `${(slide.get() - 1) * 100}%` }] }));

  if (!isDrawn) return null;

  const layer = (
    <Layer $width={screen.width} $height={screen.height}>
      <Backdrop testID="search-modal-backdrop" onPress={onBackdropPress} />
      <Sheet $topInset={top} $isFromProperty={isFromProperty} style={slideStyle}>
        {children}
      </Sheet>
    </Layer>
  );
  if (!coverScreen) return layer;
  return (
    <Modal visible={isFocused} transparent statusBarTranslucent animationType="none" onRequestClose={onBackdropPress}>
      {layer}
    </Modal>
  );
}

function ModalHeader({ onClose = () => undefined }: { onClose?: () => void }) {
  const { t } = useLocale();
  return (
    <HeaderRow>
      <CloseButton
        testID="search-modal-close-btn"
        accessibilityRole="button"
        aria-label={t('alert.button.login_failed_close')}
        onPress={onClose}
      >
        <CloseIcon />
      </CloseButton>
      <HeaderTitle>{t('searchbar.edit_search_condition')}</HeaderTitle>
    </HeaderRow>
  );
}

function ModalContent({ children }: { children: ReactNode }) {
  return <Content>{children}</Content>;
}

type ModalInputProps = {
  onPress: () => void;
  iconName: string;
  inputText: string;
  type?: (typeof ICON_TYPE)[keyof typeof ICON_TYPE];
  testID?: string;
};

function ModalInput({ onPress, iconName, inputText, type = ICON_TYPE.LINE, testID }: ModalInputProps) {
  return (
    <Field testID={testID} accessibilityRole="button" onPress={onPress}>
      <FieldRow>
        <FieldIcon type={type} name={iconName} />
        <FieldText>{inputText}</FieldText>
      </FieldRow>
    </Field>
  );
}

function ModalButton({
  onPress = () => undefined,
  testID = 'search-modal-search-btn',
}: Pick<PressableProps, 'testID'> & { onPress?: () => void }) {
  const { t } = useLocale();
  return (
    <SearchButton testID={testID} accessibilityRole="button" onPress={onPress}>
      <ButtonLabel>{t('searchbar.button_text')}</ButtonLabel>
    </SearchButton>
  );
}

SearchModal.Header = ModalHeader;
SearchModal.Content = ModalContent;
SearchModal.Input = ModalInput;
SearchModal.Button = ModalButton;
