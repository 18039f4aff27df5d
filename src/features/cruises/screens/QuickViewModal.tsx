import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import type { CruiseListItem } from '@/data/http';
import { useRouteParams } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { useOwnWidth } from '@/ui/widgets/useOwnWidth';
import { VerticalDashedLine } from '@/ui/widgets/VerticalDashedLine';
import {
  DayBody,
  DayDescription,
  DayHeader,
  DayTitle,
  Dot,
  LinePlace,
  Page,
  photoStyle,
} from './QuickViewModal.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    QuickViewJourney: { journey: CruiseListItem['journey'] };
  }
}

const SIDE_SPACE = 32;
const USUAL_RATIO = 0.5625;

/** The route of a cruise at a glance. */
export function QuickViewModal() {
  const { overview, daily = [] } = useRouteParams('QuickViewJourney').journey ?? {};
  const { width: sheetWidth, onLayout } = useOwnWidth();
  const width = sheetWidth - SIDE_SPACE;
  const uri = getImageWithSize(overview?.photoUrl || '', IMAGE_SIZE.LG);
  const ratio = usePictureRatio(uri);

  return (
    <Page testID="cruise-quickview-scroll" onLayout={onLayout}>
      {ratio !== undefined && (
        <PlaceHolderFastImage
          testID="cruise-quickview-overview-image"
          source={{ uri }}
          defaultSource={DEFAULT_IMAGE.ACTIVITY}
          style={{ ...photoStyle, width, height: width * ratio }}
        />
      )}
      {daily.map(({ description }, index) => (
        <Day key={index} day={index + 1} description={description} isLast={index === daily.length - 1} />
      ))}
    </Page>
  );
}

/** Height by width, as soon as it is known. */
function usePictureRatio(uri: string): number | undefined {
  const [measured, setMeasured] = useState<{ uri: string; ratio: number }>();
  useEffect(() => {
    if (!uri) return;
    const take = (ratio: number) => setMeasured({ uri, ratio });
    Image.getSize(
      uri,
      (width, height) => take(height / width || USUAL_RATIO),
      () => take(USUAL_RATIO),
    );
  }, [uri]);
  return uri && measured?.uri === uri ? measured.ratio : undefined;
}

function Day({ day, description, isLast }: { day: number; description?: string; isLast: boolean }) {
  const [height, setHeight] = useState(0);
  return (
    <>
      <DayHeader testID={`cruise-quickview-day-header-${day}`}>
        <Dot />
        <DayTitle>{`DAY ${day}`}</DayTitle>
      </DayHeader>
      <DayBody onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {!isLast && (
          <LinePlace>
            <VerticalDashedLine height={height} />
          </LinePlace>
        )}
        <DayDescription testID={`cruise-quickview-day-description-${day}`}>{description}</DayDescription>
      </DayBody>
    </>
  );
}
