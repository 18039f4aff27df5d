/*
 * Shows a formatted price, with a "starting from" wording beside it on request.
 */
import { useLocale } from '@/core/locale';
import { Price, SmallText } from '../blocks/PlanPriceInfo.styles';

type StartFromPriceProps = {
  price: number;
  /** More guests would cost more. */
  hasStartFrom?: boolean;
};

export function StartFromPrice({ price, hasStartFrom = false }: StartFromPriceProps) {
  const { t, locale, formatMoney } = useLocale();
  const amount = <Price testID="plan-price">{formatMoney(price)}</Price>;
  if (!hasStartFrom) return amount;

  const startFrom = <SmallText>{t('view.wording_pricing_start_from')}</SmallText>;
  // Chinese puts the wording after the amount, other languages before it. The prefix test covers
  // any locale that begins with zh, such as zh-tw.
  return locale.startsWith('zh') ? (
    <>
      {amount}
      {startFrom}
    </>
  ) : (
    <>
      {startFrom}
      {amount}
    </>
  );
}
