/*
 * Draws two labelled numbers in one row, the inventory and the total seats, with a separator
 * between them. Both appear just as they are passed in, without a check or a calculation.
 */
import { useLocale } from '@/core/locale';
import { SeatInfoItem, SeatInfoWrapper, Separator } from './SeatInfo.styles';

/** The seats of a departure: still open, and in all. */
export function SeatInfo({ inventory, totalSeat }: { inventory: number; totalSeat: number }) {
  const { t } = useLocale();
  return (
    <SeatInfoWrapper>
      <SeatInfoItem>{t('view.git.block.inblock_inventory')}</SeatInfoItem>
      <SeatInfoItem>{inventory}</SeatInfoItem>
      <Separator />
      <SeatInfoItem>{t('view.git.block.inblock_total.seat')}</SeatInfoItem>
      <SeatInfoItem>{totalSeat}</SeatInfoItem>
    </SeatInfoWrapper>
  );
}
