import { useLocale } from '@/core/locale';
import { SectionTitle } from '@/features/activities/blocks/SectionTitle';
import { Text, Wrapper } from './GroupRefundPolicy.styles';

/** The terms of cancellation, which are the same for every group tour. */
export function GroupRefundPolicy() {
  const { t } = useLocale();
  return (
    <Wrapper testID="group-refund-policy">
      <SectionTitle>{t('view.title.cancelation_policy')}</SectionTitle>
      <Text>{t('view_git_conditional_cancel_policy_description')}</Text>
    </Wrapper>
  );
}
