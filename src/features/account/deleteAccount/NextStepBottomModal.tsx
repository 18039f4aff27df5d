import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Bar, ButtonWrap } from './NextStepBottomModal.styles';

type NextStepBottomModalProps = {
  children?: ReactNode;
  disabled?: boolean;
  onPress: () => void;
  isLastStep?: boolean;
};

/** The bar at the bottom that leads to the next step. */
export function NextStepBottomModal({
  children,
  disabled = false,
  onPress,
  isLastStep = false,
}: NextStepBottomModalProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  return (
    <Bar style={{ paddingBottom: bottom }}>
      {children}
      <ButtonWrap>
        <Button testID="next-step" disabled={disabled} onPress={onPress}>
          {t(isLastStep ? 'common_confirm' : 'common_next')}
        </Button>
      </ButtonWrap>
    </Bar>
  );
}
