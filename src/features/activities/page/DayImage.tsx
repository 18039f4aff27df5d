import type { JourneyDay } from '@/data/http';
import { DAILY_IMAGE_OCCUPIED_SPACE } from '../blocks/itineraryMeasures';
import { JourneyImage } from './JourneyImage';

type DayImageProps = { dailyData: JourneyDay; onLoadEnd?: () => void };

export function DayImage({ dailyData, onLoadEnd }: DayImageProps) {
  return (
    <JourneyImage
      photoUrl={dailyData.photoUrl ?? ''}
      occupiedSpace={DAILY_IMAGE_OCCUPIED_SPACE}
      onLoadEnd={onLoadEnd}
    />
  );
}
