/*
 * Fills the shared product page with the parts of one cruise: tabs, packages, itinerary, further
 * contents, contact and bottom bar. `useProductPage` holds what these share: sections report their
 * layout through `register`, and the bottom bar's visibility and its way to the packages come from
 * the same object. The type's package mode chooses the package section and the bottom bar
 * together, so the two branches have to be changed in step.
 */
import { envConfig } from '@/core/config';
import type { ActivityRecord } from '@/data/http';
import { CRUISE_SUB_PRODUCT_LINE } from '@/data/rules/groupAndCruise';
import { TAB_ITEM_MAP } from '@/features/activities/blocks/activityPage';
import { Section } from '@/features/activities/blocks/activityPage.styles';
import { BottomBar } from '@/features/activities/blocks/BottomBar';
import { DynamicContents } from '@/features/activities/blocks/DynamicContents';
import { getPackagePageTabs } from '@/features/activities/blocks/getPackagePageTabs';
import { hasItinerary } from '@/features/activities/blocks/hasItinerary';
import { ItinerarySection } from '@/features/activities/blocks/ItinerarySection';
import { PackageModuleBottomBar } from '@/features/activities/blocks/PackageModuleBottomBar';
import { PackageModuleSection } from '@/features/activities/blocks/PackageModuleSection';
import { PackageSection } from '@/features/activities/blocks/PackageSection';
import { ProductContact } from '@/features/activities/blocks/ProductContact';
import { ProductPage } from '@/features/activities/blocks/ProductPage';
import { useProductPage } from '@/features/activities/blocks/useProductPage';
import { useRouteParams } from '@/navigation';
import { BottomBarBlock } from './CruisePage.styles';

/** The page of a cruise, once there is one to show. */
export function CruisePage({ cruise }: { cruise: ActivityRecord }) {
  // May be absent; the package module then gets an empty string.
  const { parentOrderId } = useRouteParams('CruiseView');
  const page = useProductPage();
  const { register, hasBottomBar, showPackages } = page;

  const { id, type, journey, packageIds = [], extraData } = cruise;
  const dynamicContents = cruise.dynamicContents ?? [];
  // Decides both the itinerary tab and its section, so that neither appears without the other. A
  // journey that is present but fails `hasItinerary` shows neither.
  const hasJourney = !!journey && hasItinerary(journey);

  // In package mode the bar is mounted only while it is to be seen; otherwise it is mounted
  // throughout and merely hidden. The same `dynamicContents` go to the tabs and to the sections
  // below, which keeps the two lists in agreement. A cruise without a sub product line is passed
  // to the contact as `FLY`.
  return (
    <ProductPage
      testID="cruise-page"
      product={cruise}
      page={page}
      tabs={getPackagePageTabs({ hasJourney, contents: dynamicContents })}
      surveyLink={envConfig.CRUISE_PAGE_SURVEY_LINK}
      bottomBar={
        type.isPackageMode ? (
          !!hasBottomBar && <PackageModuleBottomBar packageIds={packageIds} onPress={showPackages} />
        ) : (
          // Its price is asked for from the start, so that it is there when the bar is.
          <BottomBarBlock $isShown={hasBottomBar}>
            <BottomBar onPress={showPackages} />
          </BottomBarBlock>
        )
      }
      contact={
        <ProductContact
          product={cruise}
          isShiftInView={hasBottomBar}
          cruiseSubProductLine={extraData?.subProductLine ?? CRUISE_SUB_PRODUCT_LINE.FLY}
        />
      }
    >
      <Section onLayout={register(TAB_ITEM_MAP.package)}>
        {type.isPackageMode ? (
          <PackageModuleSection
            packageIds={packageIds}
            activityId={id}
            bnbTypeId={type.id}
            isSubProduct={false}
            parentOrderId={parentOrderId ?? ''}
          />
        ) : (
          <PackageSection bnbTypeId={type.id} />
        )}
      </Section>
      {!!hasJourney && (
        <Section onLayout={register(TAB_ITEM_MAP.itinerary)}>
          <ItinerarySection journey={journey} />
        </Section>
      )}
      <DynamicContents contents={dynamicContents} register={register} />
    </ProductPage>
  );
}
