import { useLocale } from '@/core/locale';
import type { AmountTriple, ExtraPeopleAmount } from '@/data/http';
import { type AgeInterval, getParticipantFees } from './participantFees';
import { AddingPeopleRow, Divider, Item, RoomColumn, RoomRow, Value } from './priceRows.styles';

type ActivityExtraPeopleProps = {
  extraPeople: ExtraPeopleAmount;
  ageIntervals: AgeInterval[];
  priceType: keyof AmountTriple;
  currencyType: string;
};

export function ActivityExtraPeople({ extraPeople, ageIntervals, priceType, currencyType }: ActivityExtraPeopleProps) {
  const { t, formatMoney } = useLocale();
  const { adults, children } = getParticipantFees(extraPeople, ageIntervals, priceType);

  return (
    <>
      <Divider />
      <RoomColumn testID="extra-people">
        <RoomRow>
          <Item>{t('order.info.activity_wording.extra.guest')}</Item>
        </RoomRow>
        {adults.count > 0 && (
          <AddingPeopleRow>
            <Item>{`- ${t('order.info.activity_extra.adult.amount', { addPersonNum: adults.count })}`}</Item>
            <Value>{formatMoney(adults.fee, currencyType)}</Value>
          </AddingPeopleRow>
        )}
        {children.map(({ age, count, fee }) => (
          <AddingPeopleRow key={age ?? ''}>
            <Item>
              {age === undefined
                ? `- ${t('order.info.activity_extra.child.amount', { addPersonNum: count })}`
                : `- ${t('order.info.activity_extra.child.amount_with_age', { age, addPersonNum: count })}`}
            </Item>
            <Value>{formatMoney(fee, currencyType)}</Value>
          </AddingPeopleRow>
        ))}
      </RoomColumn>
    </>
  );
}
