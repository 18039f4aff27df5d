import type { JourneyDay } from '@/data/http';
import { JourneyImage } from './JourneyImage';

type DayImageProps = { dailyData: JourneyDay; onLoadEnd?: () => void };

export function DayImage({ dailyData, onLoadEnd }: DayImageProps) {
  return <JourneyImage photoUrl={dailyData.photoUrl ?? ''} onLoadEnd={onLoadEnd} />;
}
