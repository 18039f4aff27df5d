import { useLocale } from '@/core/locale';
import type { OrderRatePlan } from '@/data/http';
import { getMeals } from './planContents';
import { Dot, List, RatePlanItemText, RatePlanItemWrapper } from './ReservationInfoRatePlan.styles';

type ReservationInfoRatePlanProps = Pick<OrderRatePlan, 'foods'> & {
  paidItems?: { name?: string }[];
  /** The texts themselves, where they are known already. */
  items?: string[];
};

/** What a rate plan includes. */
export function ReservationInfoRatePlan({ foods, paidItems = [], items }: ReservationInfoRatePlanProps) {
  const { t } = useLocale();
  const texts = items ?? [...getMeals(foods).map(({ key }) => t(key)), ...paidItems.map(({ name = '' }) => name)];
  if (texts.length === 0) return null;
  return (
    <List>
      {texts.map((text, index) => (
        <RatePlanItem key={index} text={text} />
      ))}
    </List>
  );
}

export function RatePlanItem({ text }: { text: string }) {
  return (
    <RatePlanItemWrapper>
      <Dot>•</Dot>
      <RatePlanItemText>{text}</RatePlanItemText>
    </RatePlanItemWrapper>
  );
}
