import type { CruiseActionBlock } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import { ActionCard } from './ActionCard';

/** For travel agents. */
export function B2aSection({ b2a = {} }: { b2a?: CruiseActionBlock }) {
  return <ActionCard testID="cruise-b2a-btn" block={b2a} onPress={openLink} />;
}
