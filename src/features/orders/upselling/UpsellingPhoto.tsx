import type { ComponentProps } from 'react';

import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';

/** The small picture of an add-on. */
export function UpsellingPhoto(props: Pick<ComponentProps<typeof PlaceHolderFastImage>, 'source' | 'defaultSource'>) {
  return <PlaceHolderFastImage {...props} style={{ width: 48, height: 48, borderRadius: 4 }} />;
}
