/*
 * Lists the terms found in the form, each with a tick box whose sentence contains a link to the
 * full text. The form's array decides which terms appear and in what order, and TERMS supplies the
 * wording by name. A tick is written to the `checked` field at the same index and validated at
 * once. The link opens the activity terms when there is a contract to show, and the general terms
 * otherwise.
 */
import { useController, useFormContext } from 'react-hook-form';

import { type MessageKey, useLocale } from '@/core/locale';
import { THSR_UPSELLING_POLICY_TYPE } from '@/data/rules/rail';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { type CheckFormValues, POLICY_TERMS_FIELD_KEY_BASE } from './checkFormSchema';
import { NoteBlock } from './Receipt.styles';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

/**
 * Taken from the form's own type, so a new term name doesn't compile until TERMS has an entry for
 * it.
 */
type TermName = CheckFormValues['bookingInfo']['policyTerms'][number]['name'];

/** `marker` is where the link stands in the text. */
const TERMS: Record<TermName, { text: MessageKey; marker: string; link: MessageKey; hasContract?: boolean }> = {
  [THSR_UPSELLING_POLICY_TYPE.TERMS_OF_USE_ACTIVITY]: {
    text: 'check.block.checkbox.read_activity.terms',
    marker: '%{activityContract}',
    link: 'check.block_activity.terms_modal.title',
    hasContract: true,
  },
  [THSR_UPSELLING_POLICY_TYPE.AGE]: {
    text: 'check.wording.read_terms_n_refund',
    marker: 'TERMOFSERVICE',
    link: 'check.wording.terms_service',
  },
};

/** All that a guest agrees to with the tickets. */
export function PolicyTerms() {
  const { t } = useLocale();
  // Read without subscribing, since each Term follows its own tick through its controller.
  const { getValues } = useFormContext<CheckFormValues>();
  return (
    <Check.SectionWrap $indent testID="check-terms">
      <NoteBlock>
        <Check.Title>{t('check.subtitle.notice')}</Check.Title>
      </NoteBlock>
      {getValues(POLICY_TERMS_FIELD_KEY_BASE).map(({ name }, index) => (
        <Term key={name} name={name} index={index} />
      ))}
    </Check.SectionWrap>
  );
}

function Term({ name, index }: { name: TermName; index: number }) {
  const { t, tServer } = useLocale();
  const { setValue } = useFormContext<CheckFormValues>();
  const { firstPreview } = useTHSRUpsellingCheckContext();
  // The index is the term's place in the form's array. Filtering or sorting the list before it is
  // drawn would send a tick to the wrong term.
  const path = `${POLICY_TERMS_FIELD_KEY_BASE}.${index}.checked` as const;
  const { field, fieldState } = useController<CheckFormValues, typeof path>({ name: path });

  const { text, marker, link, hasContract } = TERMS[name];
  // The link takes the marker's place. 'I accept TERMOFSERVICE.' splits into 'I accept ' and
  // ['.'], with the link between them. A second marker would come back as plain text through the
  // join, and a text without a marker gets the link at its end.
  const [before, ...after] = t(text).split(marker);
  return (
    <TermCheckbox
      testID={`check-term-${name}`}
      fieldName={path}
      defaultValue={field.value}
      title={[
        before,
        <TermsLink key="link" label={t(link)} contract={hasContract ? firstPreview.activityContract : undefined} />,
        after.join(marker),
      ]}
      isError={fieldState.error !== undefined}
      errorMessage={
        <Check.ErrorMessageWrap>
          <Check.ErrorIcon />
          <Check.ErrorText>{tServer(fieldState.error?.message)}</Check.ErrorText>
        </Check.ErrorMessageWrap>
      }
      onChange={(isTicked) => setValue(path, isTicked, { shouldTouch: true, shouldValidate: true })}
    />
  );
}

function TermsLink({ label, contract }: { label: string; contract?: string }) {
  // A missing or empty contract leads to the general terms, so a term with `hasContract` still has
  // a working link when the preview brings no contract.
  const open = () =>
    navigate(
      ROUTE_NAME_MAP.ABOUT_STACK,
      contract ? { screen: ROUTE_NAME_MAP.ACTIVITY_TERMS, params: { contract } } : { screen: ROUTE_NAME_MAP.TERMS },
    );
  return (
    <Check.LinkText role="link" onPress={open}>
      {label}
    </Check.LinkText>
  );
}
