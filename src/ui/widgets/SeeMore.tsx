import { useLocale } from '@/core/locale';
import { ButtonText, GradientBox, SeeMoreBox, SeeMoreButtonWrapper } from './SeeMore.styles';

export const SEE_MORE_BUTTON_HEIGHT = 56;
export const SEE_MORE_BUTTON_HEIGHT_SMALL = 44;

type SeeMoreProps = {
  expanded: boolean;
  onButtonPress: () => void;
  isDynamic?: boolean;
  isSmallSizeButtonText?: boolean;
};

export function SeeMore({ expanded, onButtonPress, isDynamic = false, isSmallSizeButtonText = false }: SeeMoreProps) {
  const { t } = useLocale();
  const height = isSmallSizeButtonText ? SEE_MORE_BUTTON_HEIGHT_SMALL : SEE_MORE_BUTTON_HEIGHT;
  return (
    <SeeMoreBox $bottom={isDynamic ? 0 : -height} pointerEvents="box-none">
      {!expanded && <GradientBox colors={['rgba(255,255,255,0)', 'rgba(255,255,255,1)']} pointerEvents="none" />}
      <SeeMoreButtonWrapper $height={height}>
        <ButtonText $isSmall={isSmallSizeButtonText} suppressHighlighting onPress={() => onButtonPress()}>
          {t(expanded ? 'action_collapse' : 'btn_show_more')}
        </ButtonText>
      </SeeMoreButtonWrapper>
    </SeeMoreBox>
  );
}
