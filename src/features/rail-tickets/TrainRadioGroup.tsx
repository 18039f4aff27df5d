/*
 * Shows one of several states for a trip's trains: a warning, loading dots, nothing, or a radio
 * list. The early returns are ordered, so an earlier state hides the later ones. A choice in the
 * list is written to the form as a train number, and the whole train then goes to onSelected.
 * Titled gives the warnings and the dots the same heading that the list has.
 */
import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';

import { type MessageKey, useLocale } from '@/core/locale';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { colors } from '@/ui/tokens';
import { LoadingDots } from '@/ui/widgets/LoadingDots';
import {
  Description,
  ErrorMessageText,
  ErrorMessageWrapper,
  ExclamationIcon,
  LoadingWrapper,
  RadioSubTitle,
  RadioTitle,
  RadioTitleWrapper,
  Title,
  TitleWrapper,
  WarningMessageText,
  WarningMessageWrapper,
  Wrapper,
} from './TrainRadioGroup.styles';
import type { THSRTrainOption } from './useTrainList';

type TrainRadioGroupProps = {
  /** The path of the train's number in the form around it. */
  name: string;
  trainList: THSRTrainOption[];
  isFetchSuccess: boolean;
  isPending: boolean;
  /** Trains can't be chosen yet for this trip. */
  isOverBookableDay?: boolean;
  /**
   * Called after the form has been given the number, with the full option rather than the number
   * alone.
   */
  onSelected: (train: THSRTrainOption) => void;
  testIDPrefix?: string;
};

/** The trains that a guest may take. Nothing shows before they were asked for, nor when that failed. */
export function TrainRadioGroup({
  name,
  trainList,
  isFetchSuccess,
  isPending,
  isOverBookableDay = false,
  onSelected,
  testIDPrefix,
}: TrainRadioGroupProps) {
  const { tServer } = useLocale();
  // Hooks have to stay above the returns below, since React needs the same hooks in the same order
  // on every render.
  const { field, fieldState } = useController({ name });

  // Comes first, so that this warning shows whatever the state of the request or the list.
  if (isOverBookableDay) {
    return <Warning text="pre-check.error_29_train.number.no.show" description="check.train.info_29_rule_message" />;
  }
  // Success is required as well as an empty list: while trains are still loading the list may be
  // empty too, and that must not read as no trains available.
  if (isFetchSuccess && trainList.length === 0) {
    return <Warning text="train.select.error_change.time" description="train.select.error_train_not_available" />;
  }
  if (isPending) {
    return (
      <Titled>
        <LoadingWrapper>
          <LoadingDots size="medium" color={colors.primary[5]} />
        </LoadingWrapper>
      </Titled>
    );
  }
  // From here on the list is known to be fetched and to hold at least one train.
  if (!isFetchSuccess) return null;

  // The radio buttons carry the number, so the train is looked up again by it. If two options
  // shared a number, the first would be reported; if none matched, the form would change without a
  // call to onSelected.
  function choose(trainNo: string) {
    field.onChange(trainNo);
    const train = trainList.find((one) => one.trainNo === trainNo);
    if (train) onSelected(train);
  }

  // The error line takes its text from the form's validation of this field and stands between the
  // heading and the options.
  return (
    <Wrapper>
      <TitleWrapper>
        <Heading />
        {!!fieldState.error && (
          <ErrorMessageWrapper>
            <ExclamationIcon color={colors.danger[5]} />
            <ErrorMessageText>{tServer(fieldState.error.message)}</ErrorMessageText>
          </ErrorMessageWrapper>
        )}
      </TitleWrapper>
      <RadioButtonGroup
        testIDPrefix={testIDPrefix}
        selectedValue={field.value}
        radioButtons={trainList.map(({ trainNo, label, tips }) => ({
          value: trainNo,
          title: (
            <RadioTitleWrapper>
              <RadioTitle>{label}</RadioTitle>
              <RadioSubTitle>{tips}</RadioSubTitle>
            </RadioTitleWrapper>
          ),
        }))}
        onChange={choose}
      />
    </Wrapper>
  );
}

function Heading() {
  const { t } = useLocale();
  return <Title>{t('train_number')}</Title>;
}

/**
 * Frame for the states that have no options to offer.
 */
function Titled({ children }: { children: ReactNode }) {
  return (
    <Wrapper>
      <TitleWrapper>
        <Heading />
        {children}
      </TitleWrapper>
    </Wrapper>
  );
}

/**
 * Takes message keys, not texts, and translates both itself.
 */
function Warning({ text, description }: { text: MessageKey; description: MessageKey }) {
  const { t } = useLocale();
  return (
    <Titled>
      <WarningMessageWrapper>
        <ExclamationIcon color={colors.warning[5]} />
        <WarningMessageText>{t(text)}</WarningMessageText>
      </WarningMessageWrapper>
      <Description>{t(description)}</Description>
    </Titled>
  );
}
