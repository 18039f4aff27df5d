import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { BnbPaidItem, RoomRefundPolicy } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { CancellationPolicyInfographic } from '@/features/pricing/blocks/CancellationPolicyInfographic';
import { useRouteParams } from '@/navigation';
import { CATEGORY_TYPE, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { colors } from '@/ui/tokens';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { useOwnWidth } from '@/ui/widgets/useOwnWidth';
import { Description, Page, Pictures, Section, Terms, Title } from './ActivityInfo.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ActivityInfo: {
      paidItems: BnbPaidItem[];
      refundPolicy?: RoomRefundPolicy;
      timezone: string;
      bnbTypeId?: number;
    };
  }
}

/** What a package contains, and what a cancellation costs. */
export function ActivityInfo() {
  const { t } = useLocale();
  const { paidItems, refundPolicy, timezone, bnbTypeId } = useRouteParams('ActivityInfo');
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { width, onLayout } = useOwnWidth();
  const { isGroup, isCruise } = getBnbTypeFlags(bnbTypeId);
  const height = width * 0.5625;

  return (
    <Page testID="activity-info" onLayout={onLayout}>
      {paidItems.map(({ id, name, description, images }, index) => (
        <Section key={id} $hasGap={index > 0} testID={`paid-item-${id}`}>
          <Title>{name}</Title>
          {!!images?.lg?.length && (
            <Pictures>
              <ImageSwiper
                images={images.lg}
                width={width}
                height={height}
                dotBottomPosition={16}
                showDirectionBtn={false}
                renderItem={(uri, position) => (
                  <PlaceHolderFastImage
                    source={{ uri }}
                    defaultSource={DEFAULT_IMAGE[CATEGORY_TYPE.DEFAULT]}
                    priority={position < 4 ? 'high' : 'normal'}
                    imgResizeMode="contain"
                    style={{ width, height, backgroundColor: colors.neutral[9] }}
                  />
                )}
              />
            </Pictures>
          )}
          {!!description && <Description>{description}</Description>}
        </Section>
      ))}
      {!!refundPolicy && !isGroup && !isCruise && (
        <Section $hasGap={paidItems.length > 0} testID="activity-refund-policy">
          <Title>{t('view.title.cancelation_policy')}</Title>
          <Terms>
            <CancellationPolicyInfographic
              fromViewPage
              refundPolicy={refundPolicy}
              checkInDate={startDate ?? ''}
              timezone={timezone}
            />
          </Terms>
        </Section>
      )}
    </Page>
  );
}
