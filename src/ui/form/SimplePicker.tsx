import { Picker } from '@react-native-picker/picker';
import { Component, use } from 'react';
import {
  Animated,
  Dimensions,
  Modal,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { isIOS } from '@/core/config';

/** How far the sheet slides when it opens. */
const SHOWN_OFFSET = -85;

type StylePart = 'overlayContainer' | 'mainBox' | 'modalContainer' | 'buttonView' | 'bottomPicker';

export type SimplePickerStyles = Partial<Record<StylePart, ViewStyle>>;

type SimplePickerProps<Option extends string | number> = {
  options: readonly Option[];
  labels?: readonly string[];
  initialOptionIndex?: number;
  /** Also without a press, when the chosen option is gone from the rows. */
  onSubmit?: (option: Option | undefined, isPressed: boolean) => void;
  onCancel?: (option: Option | undefined) => void;
  cancelText?: string;
  confirmText?: string;
  buttonStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<TextStyle>;
  /** Each part given here replaces the default one whole. */
  styles?: SimplePickerStyles;
};

type SimplePickerState<Option> = {
  modalVisible: boolean;
  selectedOption: Option | undefined;
  /**
   * All that an iPhone's wheel is told: where it was put last, and not where it was turned since. It draws itself anew
   * whenever it is told anything, and a touch at that moment ends the app.
   */
  wheelStart?: Option;
};

/** A sheet with a wheel. It keeps its selection between openings. */
export class SimplePicker<Option extends string | number> extends Component<
  SimplePickerProps<Option>,
  SimplePickerState<Option>
> {
  /** By a press. A wheel that still turns then tells where it stops while the sheet slides away. */
  private isConfirmed = false;
  private readonly translateY = new Animated.Value(0);
  private readonly styles: Record<StylePart, ViewStyle>;

  constructor(props: SimplePickerProps<Option>) {
    super(props);
    this.state = { modalVisible: false, selectedOption: props.options[props.initialOptionIndex ?? 0] };
    this.styles = { ...defaultStyles, ...props.styles };
  }

  override componentDidUpdate(previous: SimplePickerProps<Option>) {
    const { options, initialOptionIndex = 0 } = this.props;
    if (previous.options === options && previous.initialOptionIndex === this.props.initialOptionIndex) return;

    const { selectedOption } = this.state;
    const isGone = options.length > 0 && !options.includes(selectedOption as Option);
    if (!isGone) {
      const isPutElsewhere = (previous.initialOptionIndex ?? 0) !== initialOptionIndex;
      const newOption = isPutElsewhere ? options[initialOptionIndex] : selectedOption;
      // Other rows take an iPhone's wheel back to its start, so that has to be where it is now.
      if (newOption !== selectedOption || String(options) !== String(previous.options)) {
        this.setState({ selectedOption: newOption, wheelStart: newOption });
      }
      return;
    }
    // The owner may still hold the option that is gone, so it hears of the new one without a press.
    const newOption = options[initialOptionIndex];
    this.setState({ selectedOption: newOption, wheelStart: newOption }, () => {
      this.isConfirmed = false;
      if (selectedOption !== undefined && selectedOption !== '') this.onPressSubmit();
    });
  }

  onPressCancel = () => {
    this.props.onCancel?.(this.state.selectedOption);
    this.hide();
  };

  onPressSubmit = () => {
    this.props.onSubmit?.(this.state.selectedOption, this.isConfirmed);
    this.hide();
  };

  onOverlayDismiss = () => this.onPressCancel();

  onValueChange = (selectedOption: Option) => {
    this.setState({ selectedOption });
    if (this.isConfirmed) this.props.onSubmit?.(selectedOption, true);
  };

  show() {
    this.isConfirmed = false;
    this.setState(({ selectedOption }) => ({ modalVisible: true, wheelStart: selectedOption }));
    Animated.timing(this.translateY, { toValue: SHOWN_OFFSET, useNativeDriver: true }).start();
  }

  hide() {
    // The end of an unseen slide would close the sheet for a guest who has opened it in the meantime.
    if (!this.state.modalVisible) return;
    Animated.timing(this.translateY, { toValue: 0, useNativeDriver: true }).start(() =>
      this.setState({ modalVisible: false }),
    );
  }

  renderItem = (option: Option, index: number) => (
    <Picker.Item key={option} value={option} label={String(this.props.labels?.[index] ?? option)} />
  );

  override render() {
    const { options, cancelText, confirmText, buttonStyle, itemStyle } = this.props;
    const { modalVisible, selectedOption, wheelStart } = this.state;

    return (
      <Modal
        transparent
        visible={modalVisible}
        supportedOrientations={['portrait', 'landscape']}
        onRequestClose={this.onPressCancel}
      >
        <TouchableWithoutFeedback onPress={this.onOverlayDismiss}>
          <View style={this.styles.overlayContainer} />
        </TouchableWithoutFeedback>
        <View style={defaultStyles.resting}>
          <Animated.View style={[this.styles.modalContainer, { transform: [{ translateY: this.translateY }] }]}>
            <View style={this.styles.buttonView}>
              <TouchableOpacity onPress={this.onPressCancel}>
                <Text style={buttonStyle}>{cancelText || 'Cancel'}</Text>
              </TouchableOpacity>
              <TouchableOpacity
                onPress={() => {
                  this.isConfirmed = true;
                  this.onPressSubmit();
                }}
              >
                <Text style={buttonStyle}>{confirmText || 'Confirm'}</Text>
              </TouchableOpacity>
            </View>
            <View style={this.styles.mainBox}>
              <Picker
                style={this.styles.bottomPicker}
                itemStyle={itemStyle}
                {...(isIOS ? { selectedValue: wheelStart, onChange: keepTurned } : { selectedValue: selectedOption })}
                onValueChange={this.onValueChange}
              >
                {options.map(this.renderItem)}
              </Picker>
            </View>
            <HomeIndicatorSpace />
          </Animated.View>
        </View>
      </Modal>
    );
  }
}

/** Without the new index, the library doesn't turn the wheel back to its `selectedValue`. */
function keepTurned({ nativeEvent }: { nativeEvent: { newIndex: number | null } }) {
  nativeEvent.newIndex = null;
}

/** Part of the sheet, so that nothing of the page shows below it. */
function HomeIndicatorSpace() {
  return <View style={{ height: use(SafeAreaInsetsContext)?.bottom }} />;
}

const defaultStyles = StyleSheet.create({
  overlayContainer: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    backgroundColor: 'black',
    opacity: 0.3,
  },
  mainBox: {},
  modalContainer: { width: '100%', alignItems: 'center', backgroundColor: '#F5FCFF' },
  buttonView: {
    width: '100%',
    padding: 8,
    borderTopWidth: 0.5,
    borderTopColor: 'lightgrey',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  bottomPicker: { width: Dimensions.get('window').width },
  // Below the edge by as much as the sheet slides up.
  resting: { position: 'absolute', bottom: SHOWN_OFFSET, width: '100%' },
});
