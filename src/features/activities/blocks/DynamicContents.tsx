import type { LayoutChangeEvent } from 'react-native';

import type { ActivityRecord } from '@/data/http';
import type { PageTab } from '@/ui/widgets/detailPage';
import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { TAB_ITEM_MAP } from './activityPage';
import { DynamicSection, DynamicWrapper } from './activityPage.styles';
import { SectionTitle } from './SectionTitle';

type Contents = NonNullable<ActivityRecord['dynamicContents']>;

type DynamicContentsProps = {
  contents: Contents;
  /** Gives the layout handler of a section. */
  register: (key: string) => (event: LayoutChangeEvent) => void;
  /** Long texts are not folded. */
  isUnfolded?: boolean;
};

const getKey = (index: number) => `${TAB_ITEM_MAP.dynamicContent}${index}`;

/** What the operator tells of a product, each matter in a section of its own. */
export function DynamicContents({ contents, register, isUnfolded = false }: DynamicContentsProps) {
  return contents.map(({ title, content }, index) => {
    const text = (
      <DynamicWrapper>
        <SectionTitle>{title}</SectionTitle>
        <HTMLRenderer source={{ html: content }} />
      </DynamicWrapper>
    );
    return (
      <DynamicSection key={index} onLayout={register(getKey(index))}>
        {isUnfolded ? (
          text
        ) : (
          <ReadMore isDynamic clickEventName="dynamic_content_view_more" showEventName="show_dynamic_content_view_more">
            {text}
          </ReadMore>
        )}
      </DynamicSection>
    );
  });
}

/** A tab of a product's page; those of the operator's sections share one name in the reports. */
export type ProductTab = PageTab & { trackingGroup?: string };

/** The tabs of those sections that have one. */
export const getContentTabs = (contents: Contents): ProductTab[] =>
  contents.flatMap(({ title, isShowInNavBar }, index) =>
    isShowInNavBar ? [{ id: getKey(index), name: title, trackingGroup: 'dynamic_content' }] : [],
  );
