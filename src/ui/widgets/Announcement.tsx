import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Deleter, Desc, LeadingIcon, Title, TitleWrap, Wrap } from './Announcement.styles';

type AnnouncementProps = {
  type?: 'info' | 'warning' | 'success';
  /** A glyph of the solid font. */
  icon?: string;
  title?: ReactNode;
  desc?: ReactNode;
  enableClose?: boolean;
  /** Closing is the caller's work: the box never hides itself. */
  onClose?: () => void;
  children?: ReactNode;
};

interface Look {
  background: string;
  border: string;
  icon: string;
}

const SUCCESS: Look = { background: '#DCF2E0', border: 'rgba(4, 173, 0, 0.16)', icon: colors.success[5] };
const COLORS: Record<string, Look> = {
  info: { background: colors.primary[0], border: 'rgba(30, 159, 210, 0.16)', icon: colors.primary[5] },
  warning: { background: colors.warning[0], border: 'rgba(255, 179, 0, 0.16)', icon: colors.warning[5] },
};

export function Announcement({
  type = 'warning',
  icon = 'info',
  title = '',
  desc = '',
  enableClose = false,
  onClose,
  children,
}: AnnouncementProps) {
  const { t } = useLocale();
  const look = COLORS[type] ?? SUCCESS;
  return (
    <Wrap $color={look.background} $borderColor={look.border}>
      <TitleWrap>
        <LeadingIcon type="solid" name={icon} size={20} color={look.icon} gapWidth={8} />
        <Title>{title}</Title>
        {!!enableClose && (
          <Deleter
            accessibilityRole="button"
            aria-label={t('alert.button.login_failed_close')}
            onPress={() => onClose?.()}
          >
            <Icon name="times" size={20} color={look.icon} gapWidth={0} />
          </Deleter>
        )}
      </TitleWrap>
      {Boolean(desc) && <Desc>{desc}</Desc>}
      {children}
    </Wrap>
  );
}
