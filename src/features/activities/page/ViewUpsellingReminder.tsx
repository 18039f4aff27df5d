import { useLocale } from '@/core/locale';
import {
  ReminderBox,
  ReminderDesc,
  ReminderText,
  ReminderTitle,
} from '@/features/product/blocks/page/ViewReminderBlock.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

/** Says that the product is sold only to those who have the main one. */
export function ViewUpsellingReminder() {
  const { t } = useLocale();
  return (
    <ReminderBox testID="sub-product-reminder">
      <Icon type="solid" name="exclamation-circle" size={20} color={colors.warning[5]} gapWidth={8} />
      <ReminderText>
        <ReminderTitle>
          {t('view_highlight_sub_product_1')}
          <ReminderDesc>{t('view_highlight_sub_product_2')}</ReminderDesc>
        </ReminderTitle>
      </ReminderText>
    </ReminderBox>
  );
}
