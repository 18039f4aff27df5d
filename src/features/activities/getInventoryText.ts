import { OvLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';

/** Says that little is left of a package; nothing while there is enough. */
export function getInventoryText(
  n: number | null | undefined,
  bnbTypeId?: number,
  texts: Pick<typeof OvLocale, 't'> = OvLocale,
): string {
  if (n === null || n === undefined) return '';
  if (!getBnbTypeFlags(bnbTypeId).isCruise)
    return n <= 5 ? texts.t('view.block.inblock_wording.remain.counts', { n }) : '';
  if (n <= 5) return texts.t('view.block_inblock_wording_remain_counts_cruise', { n });
  return n <= 10 ? texts.t('view_block_inblock_wording_nerely_soldout') : '';
}
