/*
 * Asks the store for the special sections of the user's company, or of everybody, and draws what
 * the store then holds. The request leaves from an effect and its result comes back through the
 * `special` state, so nothing is drawn until there is data.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { IndexSpecialSection } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { fetchIndexSpecial } from '@/data/store/special';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { SectionHeading, SectionWrapper } from './SectionHeading.styles';
import { CardFrame, CardTitle, picture, row } from './SpecialList.styles';

/**
 * The id asked for when the user has no affiliate id.
 */
const EVERYBODY = 'orvane';

/** Rows of cards that editors choose, for a company's members their own. */
export function SpecialList() {
  const dispatch = useAppDispatch();
  const { locale } = useLocale();
  const affiliateId = useAppSelector((state) => state.user.enterpriseAffiliateId);
  const { error, indexData } = useAppSelector((state) => state.special);

  // Runs on mount and again when the affiliate id changes, so the rows follow the user into or out
  // of a company.
  useEffect(() => {
    dispatch(fetchIndexSpecial({ contentfulId: affiliateId || EVERYBODY }));
  }, [dispatch, affiliateId]);

  // An error hides the rows even if the store still holds data. This return has to stay below the
  // hooks, which must run on each render.
  if (locale !== LOCALE_ZH_TW || error || !indexData) return null;
  // The index is the key and also sets the card shape: rows 0 and 2 get rectangles, rows 1 and 3
  // squares.
  return indexData.sections.map((section, index) => <Section key={index} index={index} section={section} />);
}

function Section({ index, section }: { index: number; section: IndexSpecialSection }) {
  return (
    <SectionWrapper testID={`home-special-${index}`}>
      <SectionHeading>{section.title}</SectionHeading>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {section.cards.map(({ title, imageUrl, link }, place) => (
          <Card
            key={place}
            title={title}
            imgUrl={imageUrl}
            type={index % 2 === 1 ? 'square' : 'rectangle'}
            onPress={() => {
              // The event belongs to the section, so its cards share it.
              ZuRivivere.logEvent(section.trackingEventName);
              openEditorLink(link, { nextPage: ROUTE_NAME_MAP.INDEX, fromSearch: true });
            }}
          />
        ))}
      </ScrollView>
    </SectionWrapper>
  );
}

type CardProps = {
  title: string;
  imgUrl: string;
  onPress: () => void;
  /**
   * A rectangle is 192 points wide, a square 144. The square's height is only a minimum: the
   * picture's 108 and a two-line title's 40 already make 148.
   */
  type?: 'square' | 'rectangle';
};

function Card({ title, imgUrl, onPress, type = 'rectangle' }: CardProps) {
  return (
    <CardFrame accessibilityRole="button" onPress={onPress} $isSquare={type === 'square'}>
      <PlaceHolderFastImage source={{ uri: imgUrl }} defaultSource={DEFAULT_IMAGE.DEFAULT} style={picture} />
      <CardTitle>{title}</CardTitle>
    </CardFrame>
  );
}
