// biome-ignore-all lint/correctness/noReactNativeRawText: the kit's parts put their words into texts themselves.
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, Text, View } from 'react-native';

import { Checkbox } from '@/ui/form/Checkbox';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { InputField } from '@/ui/form/InputField';
import { MultilineInputField } from '@/ui/form/MultilineInputField';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { PhoneNumberInput } from '@/ui/form/PhoneNumberInput';
import { FieldTitle, RadioButtonGroup, RadioButtonGroupWrapper } from '@/ui/form/RadioButtonGroup';
import { RadioSelector } from '@/ui/form/RadioSelector';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { SimplePicker } from '@/ui/form/SimplePicker';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import {
  IconTrigger,
  IconTriggerWrapper,
  InputPopoverModal,
  InputPopoverProvider,
  PASSPORT_HINT_POPOVER_ID,
  PassportHintPopover,
  POPOVER_TYPES,
  Popover,
} from '@/ui/popover';
import { Button } from '@/ui/widgets/Button';

/** Every form control in every state, to be looked at and tried out. */
export function FormControls() {
  // Handed to scrollToFirstError, which needs the scroll view in order to move it.
  const scrollView = useRef<ScrollViewInstance>(null);
  // The two belong together: the provider passes registerFieldRef down to the fields, and the
  // button at the end calls scrollToFirstError with errors made up for the purpose. The paths in
  // fieldOrder match the fieldName of a control, so guests.0.email stands for the email of the
  // first guest in the nested errors.
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();

  // The hint's modal lies outside the scroll view but inside the popover provider, which connects
  // it by its id with the input that names the same popover.
  return (
    <InputPopoverProvider>
      <ScrollView ref={scrollView} testID="forms" style={{ flex: 1, backgroundColor: '#fff' }}>
        <FormErrorProvider registerFieldRef={registerFieldRef}>
          <View style={{ padding: 16, gap: 24 }}>
            <InputFields />
            <SelectBoxes />
            <Wheel />
            <Phones />
            <Counts />
            <LongTexts />
            <Popovers />
          </View>
          <Choices />
          <Ticks />
          <View style={{ padding: 16 }}>
            <Button
              testID="submit"
              onPress={() =>
                scrollToFirstError({ guests: [{ email: 'wrong' }], acceptTerms1: 'not accepted' }, scrollView, {
                  fieldOrder: ['guests.0.email', 'acceptTerms1'],
                })
              }
            >
              Find the first error
            </Button>
          </View>
        </FormErrorProvider>
      </ScrollView>
      <InputPopoverModal popoverId={PASSPORT_HINT_POPOVER_ID} width="auto">
        <PassportHintPopover />
      </InputPopoverModal>
    </InputPopoverProvider>
  );
}

/**
 * Sets a bold title above the controls of one kind and spaces them evenly.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ gap: 16 }}>
      <Text style={{ fontWeight: 'bold' }}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * One text feeds most of these fields, so typing in one shows in the others at once. Two have a
 * fixed value instead, the read-only one and the password.
 */
function InputFields() {
  const [text, setText] = useState('');
  // Spread first in every field, so that props written after it win. Errors are off here and
  // turned on by the fields that show one.
  const common = { value: text, onChange: setText, showErrorMessage: false };
  return (
    <Section title="InputField">
      <InputField {...common} testID="plain" labelTitle="Plain" placeholder="Placeholder" />
      <InputField {...common} testID="hint" labelTitle="With a hint" popoverId={PASSPORT_HINT_POPOVER_ID} />
      <InputField
        {...common}
        testID="email"
        labelTitle="Error"
        fieldName="guests.0.email"
        showErrorMessage
        errorMessage="Please fill in a valid e-mail address, so that the stay can reach you when something changes"
      />
      <InputField {...common} labelTitle="Error without a text" showErrorMessage />
      <InputField {...common} labelTitle="Warning" showWarningMessage warningMessage="Please check the spelling" />
      <InputField
        {...common}
        labelTitle="Both"
        showErrorMessage
        errorMessage="Error"
        showWarningMessage
        warningMessage="Warning"
      />
      <InputField {...common} testID="readonly" value="Not to be changed" labelTitle="Read-only" editable={false} />
      <InputField {...common} value="secret" labelTitle="Password" secureTextEntry />
      <InputField {...common} labelTitle="Borderless" borderless placeholder="Borderless" />
      <ErrorMessage isShow="Some error">An error row of its own</ErrorMessage>
      <ErrorMessage isShow color="#1e9fd2">
        In another colour
      </ErrorMessage>
    </Section>
  );
}

/**
 * The ages 0 to 17 as strings, 18 in all.
 */
const ages = Array.from({ length: 18 }, (_, age) => String(age));

function SelectBoxes() {
  // Undefined until something is chosen, which lets the placeholder show.
  const [age, setAge] = useState<string>();
  const [date, setDate] = useState<string>();
  // Collects the events of both select boxes in the order in which they arrive, to be read from
  // the text below them.
  const [log, setLog] = useState('');
  // Builds on the earlier text instead of the one from the last render, so two events in quick
  // succession are both kept. A press and a blur give " press blur", with a space in front.
  const record = (event: string) => setLog((earlier) => `${earlier} ${event}`);
  return (
    <Section title="SelectorPicker">
      <SelectorPicker
        testID="age"
        labelTitle="Age"
        placeholder="Age of the child"
        value={age}
        options={ages}
        labels={ages.map((option) => `${option} years`)}
        onPress={() => record('press')}
        onBlur={() => record('blur')}
        onChange={(option) => {
          // Logs the option along with the event, so a choice of 5 reads change:5.
          record(`change:${option}`);
          setAge(option);
        }}
      />
      <SelectorPicker
        isDatePicker
        testID="birthday"
        labelTitle="Date"
        value={date}
        datePickerProps={{ minimumDate: new Date(1903, 0, 1) }}
        onBlur={() => record('blur')}
        onChange={(chosen) => {
          record('date');
          // Months count from zero, hence the 1 added. Nothing is padded: 5 January 2000 becomes
          // 2000/1/5.
          setDate(`${chosen.getFullYear()}/${chosen.getMonth() + 1}/${chosen.getDate()}`);
        }}
      />
      <Text testID="events">{log}</Text>
      <SelectorPicker value={3} options={ages} onChange={setAge} showErrorMessage errorMessage="Error" />
      <SelectorPicker value="" options={ages} onChange={setAge} showErrorMessage showErrorIcon={false} />
      <SelectorPicker value={3} options={ages} onChange={setAge} disabled />
    </Section>
  );
}

/** What a select box opens on iOS. */
function Wheel() {
  // The sheet is opened by a call on this ref, not by a prop. Before it is mounted, the press does
  // nothing.
  const sheet = useRef<SimplePicker<string>>(null);
  // Set on submit, so turning the wheel alone leaves the text unchanged. The wheel starts at index
  // 2, which is the age 2.
  const [age, setAge] = useState<string>();
  return (
    <Section title="SimplePicker">
      <Button testID="wheel" onPress={() => sheet.current?.show()}>
        Open the wheel
      </Button>
      <Text testID="wheel-choice">{age}</Text>
      <SimplePicker ref={sheet} options={ages} initialOptionIndex={2} buttonStyle={{ padding: 16 }} onSubmit={setAge} />
    </Section>
  );
}

function Phones() {
  // Shared by both inputs: a number typed into one appears in the other.
  const [phone, setPhone] = useState('');
  // The country arrives through a callback of its own, apart from the number, and is printed to
  // make it visible. As both inputs report here, the last report counts.
  const [countryId, setCountryId] = useState('');
  const common = { phoneNumber: phone, onPhoneNumberChange: setPhone, onPhoneCountryIdChange: setCountryId };
  return (
    <Section title="PhoneNumberInput">
      <PhoneNumberInput {...common} testID="phone" showErrorMessage={false} />
      <Text testID="country-id">{countryId}</Text>
      <PhoneNumberInput {...common} callingCode="+81" labelTitle="Error" showErrorMessage errorMessage="Wrong number" />
    </Section>
  );
}

function Counts() {
  // Starts inside the range of 1 to 9 and is shared by the three pickers, so the disabled one
  // follows the other two.
  const [count, setCount] = useState(2);
  // A copy of the count at the moment of the press. Booking at 4 and then going on to 5 leaves 4
  // here, and nothing is shown before the first press.
  const [booked, setBooked] = useState<number>();
  const common = { value: count, minValue: 1, maxValue: 9, onChange: setCount };
  return (
    <Section title="NumberPicker">
      <NumberPicker {...common} testID="rooms" labelTitle="Rooms" />
      <NumberPicker
        {...common}
        testID="typed"
        labelTitle="Typed"
        labelSubtitle="Left:"
        labelSubtitleBold={9}
        allowTyping
      />
      <Button testID="book" onPress={() => setBooked(count)}>
        Book
      </Button>
      <Text testID="booked">{booked}</Text>
      <NumberPicker {...common} labelTitle="Disabled" disabled />
    </Section>
  );
}

function LongTexts() {
  // No value is passed in, so what is typed stays within the fields and this component keeps no
  // state for them.
  return (
    <Section title="MultilineInputField">
      <MultilineInputField placeholder="No limit" />
      <MultilineInputField testID="reason" placeholder="At most 20" max={20} />
      <MultilineInputField placeholder="Error" max={20} showErrorMessage errorMessage="Please give a reason" />
    </Section>
  );
}

function Popovers() {
  // Drawn from the list of types, so a type added there appears here without further work.
  return (
    <Section title="Popover">
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        {Object.values(POPOVER_TYPES).map((type) => (
          <Popover
            key={type}
            type={type}
            contentComponent={
              <>
                <Popover.Title>{type}</Popover.Title>
                <Popover.Content>What this fee is for</Popover.Content>
                <Popover.Link url="https://example.com">Read more</Popover.Link>
              </>
            }
          >
            <IconTriggerWrapper testID={`popover-${type}`}>
              <IconTrigger />
            </IconTriggerWrapper>
          </Popover>
        ))}
      </View>
    </Section>
  );
}

/**
 * The options differ in what they bring along: Card has a form beneath it, Transfer has nothing,
 * Wallet cannot be chosen, and Shop sets allowComponentVisible for its content.
 */
const payments = [
  { title: 'Card', value: 'card', component: <Text style={{ padding: 16 }}>The card form</Text> },
  { title: 'Transfer', value: 'transfer' },
  { title: 'Wallet', value: 'wallet', disabled: true },
  { title: 'Shop', value: 'shop', allowComponentVisible: true, component: <Text style={{ padding: 16 }}>Shops</Text> },
];

function Choices() {
  // Starts with Card, so its form has a selected option to belong to.
  const [payment, setPayment] = useState('card');
  // The groups share one choice, and a press in one moves the others. The group with
  // selectedValue="wallet" is the exception: it stays on the disabled option, though a press there
  // still changes the rest.
  const common = { radioButtons: payments, selectedValue: payment, onChange: setPayment };
  // RadioSelector at the end stands apart from the shared choice: it gets a default and no
  // callback.
  return (
    <View>
      <FieldTitle>Radio buttons</FieldTitle>
      <RadioButtonGroup {...common} testIDPrefix="payment" />
      <FieldTitle>Indented, then text first</FieldTitle>
      <RadioButtonGroup {...common} indent />
      <RadioButtonGroup {...common} textFirst />
      <RadioButtonGroup {...common} selectedValue="wallet" />
      <View style={{ padding: 16 }}>
        <FieldTitle>In a wrapper</FieldTitle>
        <RadioButtonGroupWrapper>
          <RadioButtonGroup {...common} />
        </RadioButtonGroupWrapper>
      </View>
      <RadioSelector
        options={[
          { label: 'Cheapest first', value: 'price' },
          { label: 'Best first', value: 'score' },
        ]}
        defaultValue="price"
      />
    </View>
  );
}

function Ticks() {
  // One tick for nearly all boxes here. The box that is disabled and checked has a fixed default
  // instead, so it does not depend on the others.
  const [isTicked, setIsTicked] = useState(false);
  // Passed on as the default together with the callback, and spread first, so the props after it
  // add the state to be shown.
  const common = { defaultValue: isTicked, onChange: setIsTicked };
  // The first box carries the fieldName acceptTerms1, the second path in the submit button's
  // fieldOrder; renaming it here alone would break that link.
  return (
    <View>
      <TermCheckbox
        {...common}
        testID="terms"
        fieldName="acceptTerms1"
        title={[
          'I accept the ',
          <Text key="link" style={{ color: '#1e9fd2' }}>
            terms
          </Text>,
          ' of this stay and all that follows from them',
        ]}
        isError
        errorMessage={<ErrorMessage isShow>Please accept</ErrorMessage>}
      />
      <TermCheckbox {...common} indent titleElement={<Text>A label of its own drawing</Text>} />
      <Checkbox {...common} testID="check" title="Check box" />
      <Checkbox {...common} title="Error" isError />
      <Checkbox {...common} title="Partly checked" isIndeterminate />
      <Checkbox {...common} title="Disabled" disabled />
      <Checkbox defaultValue title="Disabled and checked" onChange={setIsTicked} disabled />
      <Checkbox {...common} title="Box at the right" isSquareRight />
      <Checkbox {...common} title="Narrow" paddingVertical="4" paddingHorizon="32px" />
      <Checkbox {...common} />
    </View>
  );
}
