/*
 * Shows one row for an offering sold by the unit: its name, its price and a stepper of at least 1
 * and at most the inventory. The count lives in the package module store and not here, so clearing
 * the quantities there brings the stepper back to 1.
 */
import { useLocale } from '@/core/locale';
import type { SingleOffering } from '@/data/http';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { Label, Price, Row, Rows, Texts } from './OfferingPicker.styles';
import { usePackageModuleStore } from './usePackageModuleStore';

/** How many units of the chosen combination are booked. */
export function SingleOfferingPicker({
  singleOffering: { name, price, inventory },
}: {
  singleOffering: SingleOffering;
}) {
  const { formatMoney } = useLocale();
  const { singleOfferingQuantity, setSingleOfferingQuantity } = usePackageModuleStore();

  return (
    <Rows>
      <Row>
        <Texts>
          <Label>{name}</Label>
          <Price>{formatMoney(price)}</Price>
        </Texts>
        <NumberPicker
          aria-label={name}
          testID="single-offering"
          allowTyping
          value={singleOfferingQuantity}
          minValue={1}
          maxValue={inventory}
          onChange={setSingleOfferingQuantity}
        />
      </Row>
    </Rows>
  );
}
