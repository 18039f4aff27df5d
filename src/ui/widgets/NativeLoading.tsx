import { ActivityIndicator } from 'react-native';

import { useLocale } from '@/core/locale';
import { LoadingText, LoadingWrap } from './NativeLoading.styles';

/** A veil over the whole parent, which takes no touches while it is there. */
export function NativeLoading() {
  const { t } = useLocale();
  return (
    <LoadingWrap>
      <ActivityIndicator size="large" color="#1EA1D6" />
      <LoadingText>{t('check.wording.loading_please_wait')}</LoadingText>
    </LoadingWrap>
  );
}
