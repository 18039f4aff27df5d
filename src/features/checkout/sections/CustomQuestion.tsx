import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import type { CustomerFieldQuestion } from '@/data/http';
import { CHECK_CUSTOMER_FIELD_TYPE } from '@/data/rules/customerFields';
import { Checkbox } from '@/ui/form/Checkbox';
import * as Check from '@/ui/form/checkPage.styles';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';
import { joinChoices, splitChoices } from './choices';
import { AnswerBox, QuestionTitle } from './guestBlocks.styles';

type AnswerName = `customQuestions.${number}.answer` | `guests.${number}.customQuestions.${number}.answer`;

/** A supplier's own question. */
export function CustomQuestion({ question, name }: { question: CustomerFieldQuestion; name: AnswerName }) {
  const { t } = useLocale();
  const { type, title, desc } = question;
  const isQuiz = type === CHECK_CUSTOMER_FIELD_TYPE.QUIZ;
  if (!isQuiz && type !== CHECK_CUSTOMER_FIELD_TYPE.CHOICE) return null;
  return (
    <View>
      <QuestionTitle>{title}</QuestionTitle>
      {!!desc && <Check.HTMLRenderer source={{ html: desc }} />}
      {isQuiz ? (
        <AnswerBox>
          <CheckTextField name={name} placeholder={t('activity_customer_info_page_others_answer_placeholder')} />
        </AnswerBox>
      ) : (
        <Choice question={question} name={name} />
      )}
    </View>
  );
}

function Choice({
  question: { options, isMultiple = false },
  name,
}: {
  question: CustomerFieldQuestion;
  name: AnswerName;
}) {
  const form = useCheckForm();
  const { value: answer = '', error } = useCheckField(name);
  const choices = options ?? [];
  const chosen = splitChoices(answer, choices);

  return (
    <>
      <ErrorMessage isShow={error}>{error}</ErrorMessage>
      <Check.CheckboxWrap>
        {isMultiple ? (
          choices.map((choice, index) => (
            <Checkbox
              key={index}
              testID={`check-${name}-${index}`}
              fieldName={index === 0 ? name : undefined}
              title={choice}
              defaultValue={chosen.includes(choice)}
              onChange={(isTicked) =>
                form.setFieldValue(
                  name,
                  joinChoices(isTicked ? [...chosen, choice] : chosen.filter((other) => other !== choice)),
                )
              }
            />
          ))
        ) : (
          <RadioButtonGroup
            testIDPrefix={`check-${name}`}
            fieldName={name}
            selectedValue={answer}
            radioButtons={choices.map((choice) => ({ title: choice, value: choice }))}
            // A second press takes the answer back.
            onChange={(choice) => form.setFieldValue(name, choice === answer ? '' : choice)}
          />
        )}
      </Check.CheckboxWrap>
    </>
  );
}
