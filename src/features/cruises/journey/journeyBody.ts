import type { JourneyPageData } from '@/data/http';

/** The kinds of blocks that a journey's file is made of. */
export const JOURNEY_BODY = {
  SECTION_A: '1',
  SECTION_B: '2',
  SECTION_C: '3',
  SECTION_D: '4',
  SECTION_E: '5',
  SECTION_ITEM: '6',
} as const;

type Text = { id?: string; title?: string; description?: string };

export type ScheduleTab = { id: string; name: string; subTabs?: { id: string; name: string }[] };

export type ScheduleCardData = {
  parentTabs?: string[];
  title?: string;
  description?: string;
  contents?: { name: string; price: string }[];
  /** A note that stands out. */
  additionalText?: string;
  footer?: { text?: string; options?: { text?: string; linkUrl?: string }[] };
};

export type FacilityPicture = { imageUrl?: string; title?: string; description?: string };

export type ExcursionCardData = { title?: string; description?: string; imageUrl?: string; linkUrl?: string };

export type OtherCruiseCardData = ExcursionCardData & { additionalText?: string; currency?: string; price?: string };

interface Blocks {
  '1': Text & { imageUrls?: string[] };
  '2': Text & { tabs?: ScheduleTab[]; cards?: ScheduleCardData[] };
  '3': { id?: string; rows?: { title?: string; description?: string; images?: FacilityPicture[] }[] };
  '4': Text;
  '5': Text & {
    rows?: {
      title?: string;
      description?: string;
      cards?: ExcursionCardData[];
      /** A link below the cards. */
      additional?: { text?: string; linkUrl?: string };
    }[];
  };
  '6': Text & { cards?: OtherCruiseCardData[] };
}

/** The first block of a kind; an empty one where the file has none. */
export const findBlock = <Type extends keyof Blocks>(journey: JourneyPageData | undefined, type: Type): Blocks[Type] =>
  (journey?.body?.find((block) => block.type === type) ?? {}) as Blocks[Type];
