import type { GestureResponderEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT } from '@/core/tracking';
import type { Bnb } from '@/data/http';
import { getIsSelfCheckIn } from '@/data/rules/selfCheckIn';
import { getNearbySpotAndTransportation } from '@/data/store/app';
import { LimitedTimeCoupon } from '@/features/product/blocks/LimitedTimeCoupon';
import { CampaignModal } from '@/features/product/blocks/page/CampaignModal';
import { PropertyType } from '@/features/product/blocks/page/PropertyType';
import { THSRUpsellingPanel } from '@/features/product/blocks/page/THSRUpsellingPanel';
import { ViewReminderBlock } from '@/features/product/blocks/page/ViewReminderBlock';
import { Block, BlockDivider, BlockSpace, StarIconShow, StarTopWrapper, TopWrapper } from '@/ui/widgets/detailPage';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import type { FlashMessage } from '@/ui/widgets/FlashMessageLayer';
import { BnbLocation } from './BnbLocation';
import { NearbySpotAndTransportationSection } from './NearbySpotAndTransportationSection';
import { BnbName, HighlightFacilities } from './Overview.styles';
import { PropertyTagList } from './PropertyTagList';

type OverviewProps = {
  bnb: Bnb;
  infoKeySet: Partial<Bnb['infoKeySet']>;
  onFlashMessageShow: (message: FlashMessage) => void;
  onNearBySpotPress: (event: GestureResponderEvent) => void;
  onBnbLocationPress: (event: GestureResponderEvent) => void;
};

/** What a guest needs to know first about a stay. */
export function Overview({
  bnb,
  infoKeySet,
  onFlashMessageShow,
  onNearBySpotPress,
  onBnbLocationPress,
}: OverviewProps) {
  const campaignTag = bnb.campaignTags?.[0];
  return (
    <>
      <LimitedTimeCoupon showFlashMessage={onFlashMessageShow} />
      <Block>
        <BnbNameBlock name={bnb.name} typeName={bnb.bnbTypeName} star={bnb.bnbStarRating} />
        <ViewReminderBlock
          instantBooking={bnb.instantBooking}
          partnerNameHash={bnb.partnerNameHash}
          isSelfCheckIn={getIsSelfCheckIn(bnb.checkInInfo?.type)}
        />
        {!!campaignTag && <CampaignModal tag={campaignTag} eventName={TRACKING_EVENT.CLICK_CAMPAIGN_TAG_BNB} />}
        {!!bnb.upselling?.thsr?.available && <THSRUpsellingPanel />}
        <Merits tags={Object.values(bnb.tags ?? {})} facilities={infoKeySet.highlightFacility ?? []} />
      </Block>
      <BlockSpace />
      {!!bnb.location && (
        <>
          <BnbLocation
            location={bnb.location}
            formattedAddress={bnb.address.fullAddress}
            showPreciseLocation={bnb.address.showPreciseLocation}
            navToBnbMapPage={onBnbLocationPress}
          />
          <BlockDivider />
        </>
      )}
      <NearbySpotAndTransportationSection
        nearbySpotAndTransportation={getNearbySpotAndTransportation(bnb) ?? []}
        navToBnbMapPage={onNearBySpotPress}
      />
    </>
  );
}

function BnbNameBlock({ name, typeName, star = 0 }: { name: string; typeName: string; star?: number }) {
  return (
    <>
      <TopWrapper>
        <PropertyType typeName={typeName} />
        {star > 0 && <StarTopWrapper testID="overview-stars">{StarIconShow(Math.floor(star))}</StarTopWrapper>}
      </TopWrapper>
      <BnbName testID="bnb-name">{name}</BnbName>
    </>
  );
}

/** Facilities speak for a stay that was marked out for nothing. */
function Merits({
  tags,
  facilities,
}: {
  tags: Bnb['tags'][string][];
  facilities: Bnb['infoKeySet']['highlightFacility'];
}) {
  const { t } = useLocale();
  if (tags.length > 0) return <PropertyTagList tags={tags} />;
  if (facilities.length === 0) return null;
  return (
    <HighlightFacilities>
      {facilities.map(({ id, name, icon }) => (
        <FeaturesLabel
          key={id}
          iconName={icon || undefined}
          text={name === 'free-breakfast' ? t('view.tag.highlights_free_breakfast') : name}
        />
      ))}
    </HighlightFacilities>
  );
}
