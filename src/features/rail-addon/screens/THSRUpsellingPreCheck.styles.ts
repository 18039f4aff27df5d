/*
 * Fills the room available and sets a neutral background behind the pre-check.
 */
import type { ViewStyle } from 'react-native';

import { colors } from '@/ui/tokens';

export const pageStyle: ViewStyle = { flex: 1, backgroundColor: colors.neutral[2] };
