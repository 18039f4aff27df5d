import { useWindowDimensions } from 'react-native';

import type { CruiseIndexPageData } from '@/data/http';
import { openLink } from '@/features/content/blocks/openLink';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BrandItem, BrandList, BrandName, Description, Title, Wrapper } from './BrandSection.styles';

// Two tiles, the gap between them and the page's margins.
const SPACES = 48;

/** The cruise lines, two to a row. */
export function BrandSection({ title, description, brands }: NonNullable<CruiseIndexPageData['brandSection']>) {
  const { width } = useWindowDimensions();
  return (
    <Wrapper>
      <Title>{title}</Title>
      <Description>{description}</Description>
      <BrandList>
        {brands?.map(({ name, url, imageUrl }, index) => (
          <BrandItem
            key={`${name}-${index}`}
            role="link"
            $width={(width - SPACES) / 2}
            style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
            onPress={() => url && openLink(url)}
          >
            <PlaceHolderFastImage
              source={{ uri: imageUrl }}
              defaultSource={DEFAULT_IMAGE.DEFAULT}
              style={{ width: '100%', height: 120 }}
            />
            <BrandName>{name}</BrandName>
          </BrandItem>
        ))}
      </BrandList>
    </Wrapper>
  );
}
