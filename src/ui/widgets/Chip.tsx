import type { ViewProps } from 'react-native';

import { useLocale } from '@/core/locale';
import { colors } from '@/ui/tokens';
import { CrossIcon, Deleter, Name, Wrap } from './Chip.styles';

type ChipProps = ViewProps & { text: string; onDelete: () => void };

export function Chip({ text, onDelete, ...rest }: ChipProps) {
  const { t } = useLocale();
  return (
    <Wrap {...rest}>
      <Name>{text}</Name>
      <Deleter accessibilityRole="button" aria-label={`${t('common_delete')} ${text}`} onPress={() => onDelete()}>
        {({ pressed }) => (
          <CrossIcon
            type="solid"
            name="times-circle"
            size={20}
            color={pressed ? colors.neutral[7] : colors.neutral[5]}
          />
        )}
      </Deleter>
    </Wrap>
  );
}
