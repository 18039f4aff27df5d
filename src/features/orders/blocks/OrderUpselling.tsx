import type { UpsellingOfferMap } from '@/data/http';
import { Separator } from '@/ui/widgets/Separator';
import { THSRUpselling, type THSRUpsellingProps } from '../upselling/THSRUpselling';
import { Upselling } from '../upselling/Upselling';
import { UpsellingCategoryTags } from '../upselling/UpsellingCategoryTags';
import { UpsellingList } from '../upselling/UpsellingList';
import { UpsellingSeeMoreButton } from '../upselling/UpsellingSeeMoreButton';
import type { OfferingOrder } from '../upselling/useOpenOffer';
import { useUpsellingDisplay, useUpsellingFilter } from '../upselling/useUpselling';
import { flattenUpsellingData } from './upsellingOffers';

type OrderUpsellingProps = OfferingOrder & {
  offerMap: UpsellingOfferMap | undefined;
  /** Whether other products than rail tickets are offered at this moment of the order. */
  isListed: boolean;
  /** The card of the rail tickets, when these are offered. */
  rail?: THSRUpsellingProps;
};

/** Everything that can be added to an order, by category. */
export function OrderUpselling({ offerMap, isListed, rail, ...order }: OrderUpsellingProps) {
  const offers = isListed ? flattenUpsellingData(offerMap) : [];
  const filter = useUpsellingFilter(offerMap, offers);
  const { categorizedList, filteredUpsellingItems, currentType, setCurrentType } = filter;
  const display = useUpsellingDisplay({ ...filter, hasTHSRUpselling: Boolean(rail), enableExpandCollapse: true });
  const { displayedUpsellingItems } = display;

  // "Recommended" holds everything, so it says nothing beside a single other category. A new booking shows both.
  const hasTags = isListed && categorizedList.length > (order.curViewType === 'success' ? 1 : 2);

  if (!rail && offers.length === 0) return null;
  return (
    <Upselling>
      <Upselling.MainContent>
        {!!hasTags && (
          <UpsellingCategoryTags
            categorizedList={categorizedList}
            currentType={currentType}
            onTypeChange={setCurrentType}
          />
        )}
        {!!display.showTHSRUpselling && <THSRUpselling {...rail} />}
        {display.showTHSRUpselling && displayedUpsellingItems.length > 0 && <Separator margin="0" />}
        <UpsellingList availableUpsellings={displayedUpsellingItems} {...order} />
      </Upselling.MainContent>
      <UpsellingSeeMoreButton
        shouldShowButton={display.shouldShowButton}
        isOpen={display.isUpsellingListOpening[currentType] === true}
        remainingCount={filteredUpsellingItems.length - display.maxDisplayCount}
        onPress={() => display.toggleExpand(currentType)}
      />
    </Upselling>
  );
}
