import { type MessageKey, useLocale } from '@/core/locale';
import type { AddOnType } from '@/data/rules/rail';
import { Section, Title } from '@/features/rail-tickets/blocks/tripSelection.styles';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Message, MessageWrapper } from './AddOnTypeSection.styles';
import type { getAddOnChoices } from './addOnRules';

const LABELS: Record<AddOnType, MessageKey> = {
  outbound: 'pre-check_block_add_on_outbound',
  inbound: 'pre-check_block_add_on_inbound',
  roundTrip: 'pre-check_block_add_on_round_trip',
};

type AddOnTypeSectionProps = {
  choices: ReturnType<typeof getAddOnChoices>;
  addOnType: AddOnType | undefined;
  onChange: (type: AddOnType) => void;
};

/** There, back, or both. */
export function AddOnTypeSection({ choices, addOnType, onChange }: AddOnTypeSectionProps) {
  const { t } = useLocale();
  return (
    <Section>
      <Title>{t('pre-check_block_add_on_option')}</Title>
      <RadioButtonGroup
        testIDPrefix="thsr-upselling-type"
        selectedValue={addOnType}
        radioButtons={choices.map(({ type, isDisabled, warning }) => ({
          title: t(LABELS[type]),
          value: type,
          disabled: isDisabled,
          component: warning && <AddOnWarningMessage text={t(warning)} />,
          allowComponentVisible: true,
        }))}
        onChange={onChange}
      />
    </Section>
  );
}

export function AddOnWarningMessage({ text }: { text: string }) {
  return (
    <MessageWrapper>
      <Icon type="line" name="exclamation-circle" size={16} color={colors.warning[5]} />
      <Message>{text}</Message>
    </MessageWrapper>
  );
}
