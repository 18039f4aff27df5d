import { envConfig, openInAppBrowser } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import type { OrderPreview } from '@/data/http';
import * as Check from '@/ui/form/checkPage.styles';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { isSubsidyUsable } from '../checkoutFacts';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { CheckFormValues } from '../form/checkFormValues';
import { Line, Link, NoticeBox, NoticeText, Options, Question } from './MoonSubsidySection.styles';

type MoonSubsidySectionProps = {
  orderPreview: Partial<OrderPreview>;
  canApplyMoonSubsidy800: boolean;
};

/** The public travel subsidy, for stays that take part in it. */
export function MoonSubsidySection({ orderPreview, canApplyMoonSubsidy800 }: MoonSubsidySectionProps) {
  const { t, currency } = useLocale();
  const { error } = useCheckField('withMoonSubsidy');
  const isUsable = isSubsidyUsable(orderPreview, currency);

  return (
    <Check.Section testID="check-subsidy">
      <Check.Title $hasSubTitle>{t('check.subsidy.title')}</Check.Title>
      <Check.SubTitle $hasMarginBottom={!isUsable}>
        {t(isUsable ? 'check.subsidy.subtitle' : 'check.subsidy.unavailable_warning_3')}
      </Check.SubTitle>
      {isUsable ? (
        <>
          {!!error && <ErrorLine text={error} />}
          <MoonSubsidyBlock canApplyMoonSubsidy800={canApplyMoonSubsidy800} />
        </>
      ) : (
        <MoonSubsidyNotice />
      )}
    </Check.Section>
  );
}

const ErrorLine = ({ text, isIndented = false }: { text: string; isIndented?: boolean }) => (
  <Check.InputFieldsErrorMessage $indent={isIndented}>
    <Check.ErrorIcon />
    <Check.ErrorText>{text}</Check.ErrorText>
  </Check.InputFieldsErrorMessage>
);

const openHelp = () => void openInAppBrowser(envConfig.SUBSIDY_HELP_URL);

/** A text in whose middle, or at whose end, a link to the rules of the subsidy stands. */
function TextWithHelp({ text, mark, link }: { text: string; mark: string; link: string }) {
  const [before, after] = text.split(mark);
  return (
    <NoticeText>
      {before}
      <Link testID="subsidy-help" onPress={openHelp}>
        {link}
      </Link>
      {after}
    </NoticeText>
  );
}

function MoonSubsidyNotice() {
  const { t } = useLocale();
  return (
    <NoticeBox>
      <TextWithHelp
        text={t('check.subsidy.unavailable_warning')}
        mark="Q&A"
        link={t('check.subsidy.unavailable_warning_2')}
      />
    </NoticeBox>
  );
}

type SubsidyField = keyof Pick<
  CheckFormValues,
  'withMoonSubsidy' | 'isVaccinated' | 'acceptVaccinatedAnnouncement' | 'acceptMoonSubsidyAnnouncement'
>;

/** What each answer asks again when it changes. */
const FOLLOWERS: Partial<Record<SubsidyField, SubsidyField[]>> = {
  withMoonSubsidy: ['isVaccinated', 'acceptVaccinatedAnnouncement', 'acceptMoonSubsidyAnnouncement'],
  isVaccinated: ['acceptVaccinatedAnnouncement'],
};

function MoonSubsidyBlock({ canApplyMoonSubsidy800 }: { canApplyMoonSubsidy800: boolean }) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value: withMoonSubsidy } = useCheckField('withMoonSubsidy');
  const { value: isVaccinated } = useCheckField('isVaccinated');

  function answer<Field extends SubsidyField>(field: Field, value: CheckFormValues[Field]) {
    if (value === form.getValues()[field]) return;
    for (const follower of FOLLOWERS[field] ?? []) {
      form.setFieldValue(follower, false, false);
      form.setFieldTouched(follower, false, false);
    }
    form.setFieldValue(field, value as never);
  }

  const details = (
    <>
      {!!canApplyMoonSubsidy800 && (
        <>
          <Question>{t('check.subsidy.question_2')}</Question>
          <RadioButtonGroup
            indent
            testIDPrefix="subsidy-vaccinated"
            fieldName="isVaccinated"
            selectedValue={isVaccinated}
            radioButtons={[
              { title: t('check.subsidy.option_2_1'), value: false },
              { title: t('check.subsidy.option_2_2'), value: true },
            ]}
            onChange={(value) => answer('isVaccinated', value)}
          />
          <Line />
        </>
      )}
      <Question>
        <TextWithHelp
          text={t('check.subsidy.agreement_title')}
          mark="announcement"
          link={t('check.subsidy.agreement_title_2')}
        />
      </Question>
      {!!isVaccinated && (
        <Agreement field="acceptVaccinatedAnnouncement" title="check.subsidy.agreement_1" onAnswer={answer} />
      )}
      <Agreement field="acceptMoonSubsidyAnnouncement" title="check.subsidy.agreement_2" onAnswer={answer} />
    </>
  );

  return (
    <Options>
      <RadioButtonGroup
        testIDPrefix="subsidy"
        fieldName="withMoonSubsidy"
        selectedValue={withMoonSubsidy}
        radioButtons={[
          { title: t('check.subsidy.option_1_1'), value: 'false' },
          { title: t('check.subsidy.option_1_2'), value: 'true', component: details },
        ]}
        onChange={(value) => answer('withMoonSubsidy', value)}
      />
    </Options>
  );
}

type AgreementField = 'acceptVaccinatedAnnouncement' | 'acceptMoonSubsidyAnnouncement';

type AgreementProps = {
  field: AgreementField;
  title: MessageKey;
  onAnswer: (field: AgreementField, isTicked: boolean) => void;
};

function Agreement({ field, title, onAnswer }: AgreementProps) {
  const { t } = useLocale();
  const { value, error } = useCheckField(field);
  return (
    <TermCheckbox
      indent
      testID={field}
      fieldName={field}
      defaultValue={value}
      title={t(title)}
      isError={!!error}
      errorMessage={<ErrorLine isIndented text={error ?? ''} />}
      onChange={(isTicked) => onAnswer(field, isTicked)}
    />
  );
}
