import { type MessageKey, useLocale } from '@/core/locale';
import { AUTH_FEATURE_SOURCE, useAuthFeatureSourceStore } from '@/data/store/useAuthFeatureSourceStore';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { NoticeText, NoticeWrap, UpsellingNoticeWrapper } from './authForm.styles';

export function CompanyNotice({ textKey }: { textKey: MessageKey }) {
  const { t } = useLocale();
  return (
    <NoticeWrap>
      <Icon name="reminder" size={20} color={colors.neutral[7]} />
      <NoticeText>{t(textKey)}</NoticeText>
    </NoticeWrap>
  );
}

/** Who comes from the add-on offer of an order has an account already. */
export function UpsellingNotice() {
  const { t } = useLocale();
  const authFeatureSource = useAuthFeatureSourceStore((state) => state.authFeatureSource);
  if (authFeatureSource !== AUTH_FEATURE_SOURCE.THSR_UPSELLING) return null;
  return (
    <UpsellingNoticeWrapper>
      <NoticeText>{t('login_add_on_des')}</NoticeText>
    </UpsellingNoticeWrapper>
  );
}
