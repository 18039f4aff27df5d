import type { Tag } from '@/data/http';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { TagDesc, TagIcon, TagList, TagName, TagRow, TagText } from './PropertyTagList.styles';
import { ShowMoreSection } from './ShowMoreSection';

/** What a stay was marked out for. */
export function PropertyTagList({ tags = [] }: { tags?: readonly Tag[] }) {
  return (
    <TagList>
      <ShowMoreSection limit={2}>
        {tags.map((tag) => (
          <PropertyTag key={tag.code} tag={tag} />
        ))}
      </ShowMoreSection>
    </TagList>
  );
}

export function PropertyTag({ tag }: { tag: Tag }) {
  return (
    <TagRow testID={`property-tag-${tag.code}`}>
      <TagIcon>
        <Icon type="facility" name={tag.icon} fallbackIcon="star" size={20} color={colors.neutral[7]} gapWidth={0} />
      </TagIcon>
      <TagText>
        <TagName>{tag.name}</TagName>
        {!!tag.info?.description && <TagDesc>{tag.info.description}</TagDesc>}
      </TagText>
    </TagRow>
  );
}
