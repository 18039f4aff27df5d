import { envConfig } from '@/core/config';
import type { ActivityRecord } from '@/data/http';
import { AUTO_TOOLTIP_DELAY, CLUB_MED_DATA, VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES } from '@/data/rules/customerService';
import { useRouteParams } from '@/navigation';
import { TAB_ITEM_MAP } from '../blocks/activityPage';
import { Section } from '../blocks/activityPage.styles';
import { BottomBar } from '../blocks/BottomBar';
import { DynamicContents } from '../blocks/DynamicContents';
import { getPackagePageTabs } from '../blocks/getPackagePageTabs';
import { hasItinerary } from '../blocks/hasItinerary';
import { ItinerarySection } from '../blocks/ItinerarySection';
import { PackageModuleBottomBar } from '../blocks/PackageModuleBottomBar';
import { PackageModuleSection } from '../blocks/PackageModuleSection';
import { PackageSection } from '../blocks/PackageSection';
import { ProductContact } from '../blocks/ProductContact';
import { ProductPage } from '../blocks/ProductPage';
import { useProductPage } from '../blocks/useProductPage';

type ActivityPageProps = {
  activity: ActivityRecord;
  /** Guests put its packages together themselves. */
  isPackageMode?: boolean;
};

/** The activity page, once there is an activity to show. */
export function ActivityPage({ activity, isPackageMode = false }: ActivityPageProps) {
  const { isGroup = false, parentOrderId } = useRouteParams('Activity');
  const page = useProductPage();
  const { register, hasBottomBar, showPackages } = page;

  const { type, hostId, journey, packageIds = [], dynamicContents = [] } = activity;
  const hasJourney = !!journey && hasItinerary(journey);
  const hasContact =
    VIEW_HUMAN_TOUCH_SUPPORTED_BNB_TYPES.includes(type.id) ||
    (!isPackageMode && CLUB_MED_DATA.HOST_IDS.includes(hostId));

  return (
    <ProductPage
      testID="activity-page"
      product={activity}
      page={page}
      tabs={getPackagePageTabs({ hasJourney, contents: dynamicContents })}
      surveyLink={isGroup ? envConfig.GROUP_PAGE_SURVEY_LINK : envConfig.ACTIVITY_PAGE_SURVEY_LINK}
      bottomBar={
        !!hasBottomBar &&
        (isPackageMode ? (
          <PackageModuleBottomBar packageIds={packageIds} onPress={showPackages} />
        ) : (
          <BottomBar onPress={showPackages} />
        ))
      }
      contact={
        !!hasContact && (
          <ProductContact
            product={activity}
            isShiftInView={hasBottomBar}
            autoTooltipDelay={isPackageMode ? undefined : AUTO_TOOLTIP_DELAY.VIEW_PAGE}
          />
        )
      }
    >
      <Section onLayout={register(TAB_ITEM_MAP.package)}>
        {isPackageMode ? (
          <PackageModuleSection
            packageIds={packageIds}
            activityId={activity.id}
            bnbTypeId={type.id}
            isSubProduct={activity.isSubProduct === true}
            parentOrderId={parentOrderId}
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
      <DynamicContents contents={dynamicContents} register={register} isUnfolded={isPackageMode} />
    </ProductPage>
  );
}
