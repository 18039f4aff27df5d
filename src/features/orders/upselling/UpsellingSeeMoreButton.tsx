import { useLocale } from '@/core/locale';
import { SeeMoreRow, SeeMoreText } from './upselling.styles';

type UpsellingSeeMoreButtonProps = {
  shouldShowButton: boolean;
  isOpen: boolean;
  remainingCount: number;
  onPress: () => void;
};

export function UpsellingSeeMoreButton({
  shouldShowButton,
  isOpen,
  remainingCount,
  onPress,
}: UpsellingSeeMoreButtonProps) {
  const { t } = useLocale();
  if (!shouldShowButton) return null;
  const text = isOpen ? t('action_collapse') : t('action_view_more_counts', { counts: remainingCount });
  return (
    <SeeMoreRow>
      <SeeMoreText
        testID="upselling-see-more"
        role="button"
        accessibilityLabel={text}
        accessibilityHint={t(isOpen ? 'action_collapse' : 'action_view_more')}
        onPress={onPress}
      >
        {text}
      </SeeMoreText>
    </SeeMoreRow>
  );
}
