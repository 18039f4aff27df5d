import { useLocale } from '@/core/locale';
import { ToggleText, ToggleWrap } from './ShowMoreText.styles';

export type ShowMoreButtonProps = { isShowMore: boolean; onPress: () => void };

export function ShowMoreButton({ isShowMore, onPress }: ShowMoreButtonProps) {
  const { t } = useLocale();
  return (
    <ToggleWrap accessibilityRole="button" testID="show-more" onPress={onPress}>
      <ToggleText>{isShowMore ? t('action_collapse') : t('view.button.show_more_info')}</ToggleText>
    </ToggleWrap>
  );
}
