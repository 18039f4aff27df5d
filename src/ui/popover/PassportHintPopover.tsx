import { useLocale } from '@/core/locale';
import { PassportPicture } from './PassportHintPopover.styles';
import { Popover } from './Popover';

export const PASSPORT_HINT_POPOVER_ID = 'passport-hint-popover';

/** How to copy a name from the passport. */
export function PassportHintPopover() {
  const { t } = useLocale();
  return (
    <>
      <PassportPicture
        source={require('../../../assets/images/consumer_info_passport_hint.png')}
        resizeMode="contain"
      />
      <Popover.Text>{t('check_block_guest_info_passport_guideline')}</Popover.Text>
    </>
  );
}
