import { useLocale } from '@/core/locale';
import type { CombinationOption } from '@/data/http';
import { getTicketLabel, sortTicketOfferings, TICKET_TYPE } from '@/data/rules/packageTickets';
import { Item, PackageInfoName, PackageInfoRow, PackageInfoWrapper, Value } from './PackagePrice.styles';

type PackagePriceProps = { packageName?: string; combinationOption?: CombinationOption; currencyType: string };

/** What each offering of a package costs. */
export function PackagePrice({ packageName = '', combinationOption = {}, currencyType }: PackagePriceProps) {
  const { t, formatMoney } = useLocale();
  const { singleOffering, ticketOffering = [] } = combinationOption;

  if (singleOffering) {
    return (
      <PackageInfoWrapper testID="package-price">
        <PackageInfoName>{packageName}</PackageInfoName>
        <PackageInfoRow $isFirst>
          <Item>{`${singleOffering.name} × ${singleOffering.count}`}</Item>
          <Value>{formatMoney(singleOffering.totalWithoutDiscount.show, currencyType)}</Value>
        </PackageInfoRow>
      </PackageInfoWrapper>
    );
  }

  const offerings = sortTicketOfferings(ticketOffering);
  if (offerings.length === 0) return null;

  /** Each kind begins where the next younger one ends. */
  function getAgeText(index: number) {
    const { id, age } = offerings[index]!;
    const youngest = (offerings[index + 1]?.age ?? 0) + 1;
    return id === TICKET_TYPE.ADULT
      ? t('package_ticket_age_and_above', { age: youngest })
      : t('package_ticket_age_range', { age1: youngest, age2: age });
  }

  return (
    <PackageInfoWrapper testID="package-price">
      <PackageInfoName>{packageName}</PackageInfoName>
      {offerings.map(({ id, count, totalWithoutDiscount }, index) => {
        const label = getTicketLabel(id);
        return (
          count > 0 && (
            <PackageInfoRow key={id} $isFirst={index === 0}>
              <Item>{`${label ? t(label) : ''} ${getAgeText(index)} × ${count}`}</Item>
              <Value>{formatMoney(totalWithoutDiscount.show, currencyType)}</Value>
            </PackageInfoRow>
          )
        );
      })}
    </PackageInfoWrapper>
  );
}
