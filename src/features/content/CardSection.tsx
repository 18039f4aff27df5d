/*
 * Renders one themed band of offers: titles, filter chips, a sideways list of cards and an
 * optional link to more. The chosen chip is the only state. It filters the cards, restarts the
 * list through its key and is named in the tracking events. Each press is reported before its
 * effect, be it another chip or an opened link.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { CURRENCY_TWD, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { THSRPromotionCard, THSRPromotionData } from '@/data/http';
import { CardFilter } from '@/features/product/blocks/list/CardFilter';
import { PriceDisplay } from '@/features/product/blocks/list/PriceDisplay';
import { openLink } from './blocks/openLink';
import { PromotionCard } from './PromotionCard';
import { Band, Description, MoreLink, MoreText, Price, row, Subtitle, Title, WideCard } from './railSections.styles';

type CardSectionProps = {
  section: NonNullable<THSRPromotionData['themedSections']>[number];
  /**
   * Not yet narrowed: the list below filters them by chip, and a card without `subTabIds` shows
   * under every one.
   */
  cards: THSRPromotionCard[];
  subTabs: { id: string; name: string }[];
  gaEventKey: string;
};

/** Offers on one theme, and chips to choose among them. */
export function CardSection({ section, cards, subTabs, gaEventKey }: CardSectionProps) {
  const { t } = useLocale();
  const { title, subtitle, description, moreLink } = section;
  // Chips keep the order of `subTabs`, not that of the section's ids. A section without ids has no
  // chips.
  const chips = subTabs.filter(({ id }) => section.subTabIds?.includes(id));
  // The first chip is taken on the first render only; later changes to the chips don't move the
  // choice.
  const [chosen, setChosen] = useState(chips[0]?.id);

  // Builds the event name from the page's key and an ending: "Rail" and "Item" give
  // "Rail_Index_Click_Item". The chip defaults to the current one, and `more` is spread first, so
  // it can't replace the section or chip name.
  const report = (ending: string, subTab = chosen, more = {}) =>
    ZuRivivere.logEvent(`${gaEventKey}_Index_Click_${ending}`, {
      group: { ...more, section_name: title, subtab_name: subTab },
    });

  function chooseChip(id: string) {
    // The new id is passed along because `chosen` still holds the previous chip until the next
    // render.
    report('SubTab', id);
    setChosen(id);
  }

  function openCard(card: THSRPromotionCard) {
    // The chip is given explicitly only to reach the third parameter, which carries the card's
    // title.
    report('Item', chosen, { thsr_card_name: card.title });
    openLink(card.url);
  }

  return (
    <Band>
      <Title>{title}</Title>
      <Subtitle>{subtitle}</Subtitle>
      {!!description && <Description>{description}</Description>}
      <CardFilter
        filters={chips.map(({ id, name }) => ({ filterId: id, showText: name }))}
        selected={chosen ?? ''}
        onChange={chooseChip}
      />
      <FlatList
        // Another chip's cards begin at the left again.
        key={chosen}
        horizontal
        showsHorizontalScrollIndicator={false}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        windowSize={3}
        contentContainerStyle={row}
        data={cards.filter(({ subTabIds }) => !subTabIds || subTabIds.some((id) => id.includes(chosen ?? '')))}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: card }) => (
          <WideCard>
            <PromotionCard
              testID={`rail-card-${card.id}`}
              card={card}
              style={{ flexGrow: 1 }}
              onPress={() => openCard(card)}
            >
              <Price>
                <PriceDisplay
                  currentPrice={card.sellingPrice}
                  originalPrice={card.originalPrice}
                  // One file with one price serves all guests.
                  currency={CURRENCY_TWD}
                />
              </Price>
            </PromotionCard>
          </WideCard>
        )}
      />
      {!!moreLink && (
        <MoreLink
          role="link"
          onPress={() => {
            // Reported with the chip that is chosen at the moment, though the link itself is the
            // same for all chips.
            report('More_Themed_Sections');
            openLink(moreLink);
          }}
        >
          <MoreText>{t('view.block.button.back_to_list')}</MoreText>
        </MoreLink>
      )}
    </Band>
  );
}
