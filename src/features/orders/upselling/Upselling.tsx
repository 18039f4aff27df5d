import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Frame, MainContent, Title, TitleRow } from './upselling.styles';

/** The frame around all that can be added to an order. */
export function Upselling({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  return (
    <Frame testID="upselling">
      <TitleRow>
        <Title>{t('success_upselling_title')}</Title>
        <Icon type="solid" name="highlihgt" size={24} gapWidth={0} color={colors.warning[5]} />
      </TitleRow>
      {children}
    </Frame>
  );
}

Upselling.MainContent = MainContent;
