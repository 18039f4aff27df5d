import type { TextStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { colors } from '@/ui/tokens';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { TextSection } from '../TextSection';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ActivityTerms: { title?: string; contract?: string };
  }
}

const CONTRACT_STYLES: Record<string, TextStyle> = {
  p: { fontSize: 16, lineHeight: 24, color: colors.neutral[7] },
  a: { fontWeight: '500', textDecorationLine: 'underline', color: colors.primary[5] },
};
const LIST = { paddingLeft: 12 };

/** The contract that a guest enters into by booking an activity. */
export function ActivityTerms() {
  const { t } = useLocale();
  const { contract = '' } = useRouteParams(ROUTE_NAME_MAP.ACTIVITY_TERMS);
  return (
    <TextSection testID="activity-terms">
      <TextSection.ContentBlock>
        <TextSection.MainTitle style={{ paddingLeft: 0, paddingTop: 0 }}>
          {t('check.block_activity.terms_modal.title')}
        </TextSection.MainTitle>
        <HTMLRenderer source={{ html: contract }} tagStyles={CONTRACT_STYLES} blockStyles={{ ul: LIST, ol: LIST }} />
      </TextSection.ContentBlock>
    </TextSection>
  );
}
