/*
 * Renders one section for each entry that `useFeaturedContent` returns, in that order. A section
 * keeps the chosen tab in its own state and filters its cards by it on each render. A card opens
 * its link only after an asynchronous check, and only if the screen is still in front by then.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useLocale } from '@/core/locale';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { useDeed, useScreen } from '@/navigation';
import { canOpenExternal } from '@/platform/openExternal';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { ButtonSelector } from '@/ui/widgets/ButtonSelector';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import type { FeaturedContentCard, FeaturedContentSection, FeaturedContentTab } from './featuredContent';
import {
  CardFrame,
  CardText,
  CardTexts,
  CardTitle,
  HeadingRow,
  MoreLink,
  MoreText,
  picture,
  row,
} from './IndexFeaturedSliders.styles';
import { SectionHeading, SectionWrapper } from './SectionHeading.styles';
import { useFeaturedContent } from './useFeaturedContent';

/** What editors recommend, in rows of cards. */
export function IndexFeaturedSliders() {
  // With `sectionKey` as the React key, a section keeps its chosen tab when others are added,
  // removed or moved.
  return useFeaturedContent().map((content) => <IndexFeaturedSection key={content.section.sectionKey} {...content} />);
}

type IndexFeaturedSectionProps = {
  section: FeaturedContentSection;
  /**
   * The cards of all tabs together; the section picks out those to show.
   */
  cards: FeaturedContentCard[];
  tabs: FeaturedContentTab[];
};

function IndexFeaturedSection({ section, cards, tabs }: IndexFeaturedSectionProps) {
  const { t } = useLocale();
  // The first tab is chosen at the start; without tabs the value is undefined. React uses this
  // initial value only on the first render, so the tabs have to be there when the section mounts.
  const [chosen, setChosen] = useState(tabs[0] && String(tabs[0].id));
  // Ids are compared as strings, as the selector's values are: a tab with id 3 is chosen as '3'. A
  // card without `tabs` gives undefined here, so it is left out when the section has tabs.
  const isListed = (card: FeaturedContentCard) => card.tabs?.some(({ id }) => String(id) === chosen);
  // No chosen tab means no filter, so a section without tabs shows all its cards.
  const shown = chosen === undefined ? cards : cards.filter(isListed);

  return (
    <SectionWrapper testID={`home-featured-${section.sectionKey}`}>
      <HeadingRow>
        <SectionHeading>{section.title}</SectionHeading>
        {!!section.seeMoreLink && (
          <MoreLink accessibilityRole="link" onPress={() => openEditorLink(section.seeMoreLink)}>
            <MoreText>{t('index_view_more')}</MoreText>
            <Icon name="chevron-right" size={20} color={colors.primary[5]} gapWidth={0} />
          </MoreLink>
        )}
      </HeadingRow>
      {tabs.length > 0 && (
        <ButtonSelector
          value={chosen}
          options={tabs.map(({ id, title }) => ({ label: title, value: String(id) }))}
          onChange={setChosen}
        />
      )}
      <ScrollView
        // Another tab's cards begin at the left again.
        key={chosen}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={row}
      >
        {shown.map((card) => (
          <IndexFeaturedCard key={card.id} card={card} />
        ))}
      </ScrollView>
    </SectionWrapper>
  );
}

function IndexFeaturedCard({ card }: { card: FeaturedContentCard }) {
  const screen = useScreen();
  // The guest may leave the screen while `canOpenExternal` is pending, so `isInFront` has to be
  // asked after the await. A card without a link does nothing when pressed.
  const [open] = useDeed(async () => {
    if (card.link && (await canOpenExternal(card.link)) && screen.isInFront()) openEditorLink(card.link);
  });

  return (
    <CardFrame testID={`home-featured-card-${card.id}`} accessibilityRole="button" onPress={open}>
      <PlaceHolderFastImage source={{ uri: card.imageUrl }} defaultSource={DEFAULT_IMAGE.DEFAULT} style={picture} />
      <CardTexts>
        <CardTitle>{card.title}</CardTitle>
        <CardText>{card.description}</CardText>
      </CardTexts>
    </CardFrame>
  );
}
