import { useLocale } from '@/core/locale';
import type { AmountTriple, ExtraPeopleAmount } from '@/data/http';
import { getGroupType } from './blocks/amountTables';
import {
  AddingPeopleRow,
  Column,
  Divider,
  GroupTitle,
  Item,
  RoomColumn,
  RoomRow,
  Spacing,
  Value,
} from './priceRows.styles';

/** A child of seven pays the fee under "age7". */
export const AGE = 'age';

export const getSubTitleWording = (groupType: number | undefined) =>
  `check.subtitle.${getGroupType(groupType)}_count` as const;

type ExtraPeopleProps = {
  extraPeople: ExtraPeopleAmount;
  order: { nights: number; room: { groupType?: number } };
  priceType: keyof AmountTriple;
  currencyType: string;
};

/** What the extra guests of a stay cost, room by room. */
export function ExtraPeople({ extraPeople, order, priceType, currencyType }: ExtraPeopleProps) {
  const { t, formatMoney } = useLocale();
  const { nights } = order;
  const { staffing = [], unit, childUnit } = extraPeople;
  const getPrice = (count: number, fee: AmountTriple | undefined) =>
    formatMoney(nights * count * (fee?.[priceType] ?? 0), currencyType);

  return (
    <>
      <Divider />
      <RoomColumn testID="extra-people">
        {staffing
          .filter(({ count }) => count > 0)
          .map(({ seq, adult, child }) => (
            <RoomRow key={seq}>
              <Column>
                {seq > 0 && <Spacing />}
                <GroupTitle>{t(getSubTitleWording(order.room.groupType), { count: seq + 1 })}</GroupTitle>
                {adult.count > 0 && (
                  <AddingPeopleRow>
                    <Item>{`- ${t('check.subtitle.add_ppl', { addPersonNum: adult.count, day: nights })}`}</Item>
                    <Value>{getPrice(adult.count, unit)}</Value>
                  </AddingPeopleRow>
                )}
                {[...child]
                  .sort((a, b) => b.age - a.age)
                  .map(({ age, count }, index) => (
                    <AddingPeopleRow key={index}>
                      <Item>{`- ${t('check.subtitle.add_child', { age, addPersonNum: count, day: nights })}`}</Item>
                      <Value>{getPrice(count, childUnit?.[`${AGE}${age}`])}</Value>
                    </AddingPeopleRow>
                  ))}
              </Column>
            </RoomRow>
          ))}
      </RoomColumn>
    </>
  );
}
