import { useLocale } from '@/core/locale';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import {
  ActionLabel,
  Column,
  Description,
  Name,
  OfferContent,
  OfferRow,
  PeriodNotice,
  PeriodText,
  pictureStyle,
  TagRow,
  TagText,
} from './upselling.styles';

const RAIL_PICTURE = require('../../../../assets/images/thsr_logo.png');

export type THSRUpsellingProps = {
  shouldShowUpsellingButton?: boolean;
  handleTHSRUpsellingOnPress?: () => void;
  description?: string;
  isReachUpsellingLimit?: boolean;
  /** Tickets can be bought now, neither too early nor too late. */
  isInUpsellingPeriod?: boolean;
  isShowOverBookableDateMessage?: boolean;
  isShowOverWorkDayMessage?: boolean;
  isShowMessage?: boolean;
  isButtonDisabled?: boolean;
  tagText?: string;
};

/** Offers rail tickets for the trip. */
export function THSRUpselling({
  shouldShowUpsellingButton = false,
  handleTHSRUpsellingOnPress,
  description,
  isReachUpsellingLimit = false,
  isInUpsellingPeriod = true,
  isShowOverBookableDateMessage = false,
  isShowOverWorkDayMessage = false,
  isShowMessage = false,
  isButtonDisabled = false,
  tagText,
}: THSRUpsellingProps) {
  const { t } = useLocale();
  const warnings = [
    ...(isShowOverBookableDateMessage ? [t('order_list_THSR_upselling_29days_limit_v2')] : []),
    ...(isShowOverWorkDayMessage ? [t('order_list_THSR_upselling_4days_limit')] : []),
  ];
  return (
    <OfferRow
      testID="upselling-thsr"
      accessibilityRole="button"
      disabled={isButtonDisabled}
      onPress={() => handleTHSRUpsellingOnPress?.()}
    >
      <OfferContent>
        <PlaceHolderFastImage source={RAIL_PICTURE} defaultSource={RAIL_PICTURE} style={pictureStyle} />
        <Column>
          {!!tagText && (
            <TagRow>
              <TagText>{tagText}</TagText>
            </TagRow>
          )}
          <Name>{t('success_block_add_on_subtitle')}</Name>
          <Description>
            {isReachUpsellingLimit ? t('upselling_flash_notice_reach_limit') : (description ?? '')}
          </Description>
          {shouldShowUpsellingButton && !isButtonDisabled && isInUpsellingPeriod && (
            <ActionLabel>{t('order_detail_upselling_btn')}</ActionLabel>
          )}
          {!!isShowMessage &&
            warnings.map((warning) => (
              <ErrorMessage key={warning} isShow color={colors.warning[5]}>
                {warning}
              </ErrorMessage>
            ))}
          {!isInUpsellingPeriod && (
            <PeriodNotice>
              <Icon type="solid" name="exclamation-circle" size={16} gapWidth={0} color={colors.neutral[7]} />
              <PeriodText>{t('order_list_THSR_upselling_29days_limit')}</PeriodText>
            </PeriodNotice>
          )}
        </Column>
      </OfferContent>
    </OfferRow>
  );
}
