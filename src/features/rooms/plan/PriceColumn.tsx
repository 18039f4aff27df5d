import { useLocale } from '@/core/locale';
import { PlanPriceInfo } from '../blocks/PlanPriceInfo';
import type { THSRPlan } from '../blocks/RoomList.types';
import { CleanFeeText } from './planCard.styles';
import { PriceSide } from './THSRPlanCardFooter.styles';

type PriceColumnProps = Pick<THSRPlan, 'bnb' | 'ratePlan' | 'hasCleanFee'>;

export function PriceColumn({ bnb, ratePlan: { meta }, hasCleanFee }: PriceColumnProps) {
  const { t, formatMoney } = useLocale();
  return (
    <PriceSide>
      <PlanPriceInfo {...meta} bnbTypeId={bnb.bnbType} partnerNameHash={bnb.partnerNameHash} />
      {!!hasCleanFee && (
        <CleanFeeText>
          {t('view.wording.not_include_clearance', { exclude_clean_fee: formatMoney(meta.cleanFee) })}
        </CleanFeeText>
      )}
    </PriceSide>
  );
}
