import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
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

const SUCCESS = { background: '#DCF2E0', border: 'rgba(4, 173, 0, 0.16)', icon: '#04AD00' };
const COLORS: Record<string, typeof SUCCESS> = {
  info: { background: '#F0FDFF', border: 'rgba(30, 159, 210, 0.16)', icon: '#1E9FD2' },
  warning: { background: '#FFFCE6', border: 'rgba(255, 179, 0, 0.16)', icon: '#FFB300' },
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
