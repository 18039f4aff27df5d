import { useState } from 'react';

import { openExternal } from '@/platform/openExternal';
import { LinkText } from './Popover.styles';

type PopoverLinkProps = { url: string; children: string };

export function PopoverLink({ url, children }: PopoverLinkProps) {
  const [isActive, setIsActive] = useState(false);

  function openLink() {
    setIsActive(true);
    openExternal(url);
  }

  return (
    <LinkText $isActive={isActive} onPress={openLink}>
      {children}
    </LinkText>
  );
}
