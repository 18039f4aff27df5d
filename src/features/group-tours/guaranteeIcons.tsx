/*
 * Holds two ready-made icons and picks one by guarantee status. The picking function takes its
 * icons as an argument, so a caller can pass others in their place.
 */
import type { ReactNode } from 'react';

import { GROUP_GUARANTEE_STATUS } from '@/data/rules/groupAndCruise';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const CheckIcon = <Icon name="check-circle" size={16} gapWidth={0} color={colors.success[5]} />;
export const ClockIcon = <Icon name="clock" size={16} gapWidth={0} color={colors.warning[6]} />;

/** Marks a departure that will run, or is close to it. */
export function getGuaranteeStatusIcon(
  status: number,
  icons: { CheckIcon: ReactNode; ClockIcon: ReactNode },
): ReactNode {
  if (status === GROUP_GUARANTEE_STATUS.GUARANTEED) return icons.CheckIcon;
  // A status that is neither of the two gives null, which React draws as nothing.
  return status === GROUP_GUARANTEE_STATUS.NEARLY_GUARANTEED ? icons.ClockIcon : null;
}
