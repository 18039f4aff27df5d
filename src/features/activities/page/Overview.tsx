import { useLocale } from '@/core/locale';
import { TRACKING_EVENT } from '@/core/tracking';
import type { ActivityRecord } from '@/data/http';
import { CampaignModal } from '@/features/product/blocks/page/CampaignModal';
import { PropertyType } from '@/features/product/blocks/page/PropertyType';
import { THSRUpsellingPanel } from '@/features/product/blocks/page/THSRUpsellingPanel';
import { ViewReminderBlock } from '@/features/product/blocks/page/ViewReminderBlock';
import { spacing } from '@/ui/tokens';
import { Separator } from '@/ui/widgets/Separator';
import { SummaryTags } from '../blocks/SummaryTags';
import { BasicInformation } from './BasicInformation';
import { GroupId, ProductName, Summary, Wrapper } from './Overview.styles';
import { SummaryContents } from './SummaryContents';
import { ViewUpsellingReminder } from './ViewUpsellingReminder';

/** Names a product and what to know of it before all else. */
export function Overview({ activity }: { activity: ActivityRecord }) {
  const { t } = useLocale();
  const { summaryTags = [], summaryContents = [], campaignTags = [] } = activity;
  const isGroup = activity.isGroup === true;
  const hasSummary = summaryTags.length > 0 || summaryContents.length > 0;
  const campaign = campaignTags[0];

  return (
    <Wrapper testID="activity-overview">
      <PropertyType typeName={activity.type.name} />
      <ProductName testID="activity-name">{activity.name}</ProductName>
      {!!isGroup && <GroupId>{`${t('view_activity_title_group_id')}${activity.id}`}</GroupId>}
      {activity.isSubProduct === true && <ViewUpsellingReminder />}
      {!isGroup && <ViewReminderBlock isActivity instantBooking={activity.instantBooking} />}
      {!!isGroup && (
        <>
          {!!hasSummary && (
            <Summary>
              {summaryTags.length > 0 && <SummaryTags tags={summaryTags} />}
              {summaryContents.length > 0 && <SummaryContents contents={summaryContents} />}
            </Summary>
          )}
          <Separator margin={`${hasSummary ? spacing[4] : '0px'} 0px ${spacing[4]}`} />
          <BasicInformation activity={activity} />
          <Separator margin={`${spacing[4]} 0px`} />
        </>
      )}
      {!!campaign && <CampaignModal tag={campaign} eventName={TRACKING_EVENT.CLICK_CAMPAIGN_TAG_ACTIVITY} />}
      {activity.upselling?.thsr?.available === true && <THSRUpsellingPanel />}
    </Wrapper>
  );
}
