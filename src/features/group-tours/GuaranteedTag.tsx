import { useLocale } from '@/core/locale';
import { GROUP_GUARANTEE_STATUS } from '@/data/rules/groupAndCruise';
import { Tag } from '@/ui/widgets/Tag';
import { CheckIcon, ClockIcon, getGuaranteeStatusIcon } from './guaranteeIcons';

type GuaranteedTagProps = { guaranteeStatus: number; showIcon?: boolean };

/** Tells that enough travellers have joined, or nearly enough; nothing of other departures. */
export function GuaranteedTag({ guaranteeStatus, showIcon = false }: GuaranteedTagProps) {
  const { t } = useLocale();
  const isGuaranteed = guaranteeStatus === GROUP_GUARANTEE_STATUS.GUARANTEED;
  if (!isGuaranteed && guaranteeStatus !== GROUP_GUARANTEE_STATUS.NEARLY_GUARANTEED) return null;
  return (
    <Tag
      type={isGuaranteed ? 'success' : 'warning'}
      icon={showIcon && getGuaranteeStatusIcon(guaranteeStatus, { CheckIcon, ClockIcon })}
    >
      {t(isGuaranteed ? 'view.git.block.inblock_guaranteed.tag' : 'view_git_block_inblock_nearly_guaranteed_tag')}
    </Tag>
  );
}
