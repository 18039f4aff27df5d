import { useRef, useState } from 'react';
import { FlatList, type FlatListInstance } from 'react-native';

import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import {
  ArrowWrap,
  Container,
  contentStyle,
  Footer,
  LabelText,
  LIST_ROW_HEIGHT,
  ListDivider,
  ListItem,
  ListItemContent,
  ListWarp,
  Mark,
} from './AndroidPicker.styles';

type Option = string | number;

export type AndroidPickerParams = {
  title?: string;
  onChange?: (option: Option) => void;
  pickerOptions?: readonly Option[];
  pickerLables?: readonly string[];
  selectedValue?: Option;
};

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AndroidPicker: AndroidPickerParams;
  }
}

/** The picker of phones that have no wheels: every option in a row of its own. */
export function AndroidPicker() {
  const { onChange, pickerOptions, pickerLables, selectedValue } = useRouteParams(ROUTE_NAME_MAP.ANDROID_PICKER);
  const screen = useScreen();
  const list = useRef<FlatListInstance>(null);

  const isSelected = (option: Option) => String(option) === String(selectedValue);

  const [choose] = useDeed((option: Option) => {
    onChange?.(option);
    screen.close();
  });

  // Not by `initialScrollIndex`: a short list, which never scrolls, would lack the rows above.
  function showSelected() {
    const index = pickerOptions?.findIndex(isSelected) ?? 0;
    if (index > 0) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
  }

  return (
    <Container>
      <FlatList
        ref={list}
        onLayout={showSelected}
        data={pickerOptions}
        keyExtractor={(option, index) => `picker-${option}-${index}`}
        initialNumToRender={15}
        windowSize={5}
        getItemLayout={(_, index) => ({ length: LIST_ROW_HEIGHT, offset: LIST_ROW_HEIGHT * index, index })}
        removeClippedSubviews={false}
        contentContainerStyle={contentStyle}
        ListFooterComponent={Footer}
        renderItem={({ item: option, index }) => (
          <Row
            testID={`picker-${option}-${index}`}
            label={pickerLables?.[index] ?? ''}
            isSelected={isSelected(option)}
            onPress={() => choose(option)}
          />
        )}
      />
    </Container>
  );
}

type RowProps = { testID: string; label: string; isSelected: boolean; onPress: () => void };

function Row({ testID, label, isSelected, onPress }: RowProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <ListWarp>
      <ListItem
        testID={testID}
        role="radio"
        aria-checked={isSelected}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        onPress={onPress}
        $isPressed={isPressed}
      >
        <ListItemContent>
          <LabelText numberOfLines={1}>{label}</LabelText>
          <ArrowWrap>
            <Mark $isSelected={isSelected} />
          </ArrowWrap>
        </ListItemContent>
      </ListItem>
      <ListDivider />
    </ListWarp>
  );
}
