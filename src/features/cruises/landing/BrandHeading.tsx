import type { CruiseBrandEntry } from '@/data/http';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BackgroundPlace, Card, Content, Description, LogoBox, Shade, Texts, Title } from './BrandHeading.styles';

const fill = { width: '100%', height: '100%' } as const;

/** What a cruise line is known for, over its picture. */
export function BrandHeading({ heading }: { heading: NonNullable<CruiseBrandEntry['heading']> }) {
  const { title, description, imageUrl, logoImageUrl } = heading;
  return (
    <Card>
      {!!imageUrl && (
        <BackgroundPlace>
          <PlaceHolderFastImage
            source={{ uri: imageUrl }}
            defaultSource={DEFAULT_IMAGE.ACTIVITY}
            style={fill}
            containerStyle={fill}
          />
        </BackgroundPlace>
      )}
      <Content>
        {!!logoImageUrl && (
          <LogoBox>
            <PlaceHolderFastImage
              source={{ uri: logoImageUrl }}
              defaultSource={DEFAULT_IMAGE.ACTIVITY}
              style={{ width: 80, height: 80 }}
            />
          </LogoBox>
        )}
        <Texts>
          <Shade />
          <Title>{title}</Title>
          {!!description && <Description>{description}</Description>}
        </Texts>
      </Content>
    </Card>
  );
}
