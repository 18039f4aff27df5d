/*
 * Turns a stay into the short lines of a card. The first row is always drawn, while the nearby
 * line and the campaign tag appear only when there is something to say.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import type { StayListItem } from '@/data/http';
import { getCampaignTag } from './getCampaignTag';
import { getNearbyText } from './getNearbyText';
import { Divider, ExtendedSubTitle, StyledCampaignTag, SubTitle, SubTitleBlock } from './StayFacts.styles';

/** What a card says below a stay's name: its kind and place, the nearest spot, and one campaign. */
export function StayFacts({ bnb, tagStyle }: { bnb: StayListItem; tagStyle?: StyleProp<ViewStyle> }) {
  const { t } = useLocale();
  const { address } = bnb;
  const nearby = getNearbyText(bnb.closestSpot, t);
  const campaignTag = getCampaignTag(bnb.tags);
  // A campaign found in the tags wins. Without one, specialTag yields a general discount label
  // with no description; with neither, no tag is drawn.
  const campaign =
    campaignTag ?? (bnb.specialTag ? { name: t('list.tag.have_special_discount'), info: undefined } : undefined);
  // Missing parts of the address are dropped before joining, so a stay with a city but no area
  // shows the city name without a trailing space.
  return (
    <>
      <SubTitleBlock>
        <SubTitle>{bnb.typeName}</SubTitle>
        <Divider />
        <ExtendedSubTitle>{[address?.city?.name, address?.area?.name].filter(Boolean).join(' ')}</ExtendedSubTitle>
      </SubTitleBlock>
      {!!nearby && (
        <SubTitleBlock>
          <SubTitle>{nearby}</SubTitle>
        </SubTitleBlock>
      )}
      {!!campaign && (
        <StyledCampaignTag title={campaign.name} description={campaign.info?.description} style={tagStyle} />
      )}
    </>
  );
}
