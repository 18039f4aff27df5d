import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { getTHSRPeopleCount } from '@/data/rules/rail';
import type { ThsrCriteria } from '@/data/store/useThsrCriteriaStore';
import { OrderSummarySection, type OrderSummarySectionProps } from '../OrderSummarySection';
import { ButtonWrapper, FinalPrice, StyledButton, SummaryWrapper } from './THSRRoomSummary.styles';

type THSRRoomSummaryProps = Pick<OrderSummarySectionProps, 'bnb' | 'room' | 'ratePlan' | 'roomCount'> & {
  thsrCriteria: Pick<ThsrCriteria, 'checkInDate' | 'checkOutDate' | 'thsrGuests'>;
  /** In TWD, whatever currency the guest reads prices in. */
  thsrFinalPrice?: number;
  onDetailPress: () => void;
};

/** The stay of a bundle with rail tickets, above each step to its booking. */
export function THSRRoomSummary({
  thsrCriteria: { checkInDate, checkOutDate, thsrGuests },
  thsrFinalPrice,
  onDetailPress,
  ...product
}: THSRRoomSummaryProps) {
  const { t, formatMoney } = useLocale();
  const hasFinalPrice = thsrFinalPrice !== undefined;
  const button = (
    <StyledButton testID="check-see-detail-btn" type="outline" onPress={onDetailPress}>
      {t('check.button.see_total_amount_details')}
    </StyledButton>
  );

  return (
    <SummaryWrapper testID="thsr-room-summary">
      <OrderSummarySection
        {...product}
        people={getTHSRPeopleCount(thsrGuests).total}
        nights={countNights(checkInDate, checkOutDate)}
        checkInDate={checkInDate}
        checkOutDate={checkOutDate}
      />
      <ButtonWrapper $hasFinalPrice={hasFinalPrice}>
        {!!hasFinalPrice && (
          <FinalPrice testID="check-total-price">
            {`${t('check.title.payment_amount')} ${formatMoney(thsrFinalPrice, 'TWD')}`}
          </FinalPrice>
        )}
        {/* A button as wide as its parent would take the price's place. */}
        <View>{button}</View>
      </ButtonWrapper>
    </SummaryWrapper>
  );
}
