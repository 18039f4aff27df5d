/*
 * Lists a stay's reviews and loads more pages as the end of the list comes near. useBnbComments
 * supplies one merged record with both the site's own and the partners' reviews; the selected tab
 * decides which side of it is handed to the list and its header. Switching tabs therefore asks the
 * server for nothing, and both tabs share the same showOriginal state and the same paging.
 */
import { useRef, useState } from 'react';
import { FlatList, type FlatListInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import type { BnbComments } from '@/data/http';
import { REVIEW_STATUS } from '@/data/rules/reviewCodes';
import { ROUTE_NAME_MAP, useRouteParams, useWhenInFront } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { CommentItem } from '../blocks/CommentItem';
import { ListHeader } from '../reviews/ListHeader';
import { useBnbComments } from '../reviews/useBnbComments';
import { Divider, Footer, Item, Tab, TabBar, TabLabel, Wrapper } from './BnbComment.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BnbComment: { bnbId?: number | string; isHalcyra?: boolean };
  }
}

const OWN_NAME = 'Orvane';

/** All reviews of a stay; those of partner sites have a tab of their own where a stay has both. */
export function BnbComment() {
  const { t } = useLocale();
  const { bnbId, isHalcyra = false } = useRouteParams(ROUTE_NAME_MAP.BNB_COMMENT);
  const { bnbComments, isFetching, error, errorUpdatedAt, fetchNextPage } = useBnbComments({ bnbId });
  const [showOriginal, setShowOriginal] = useState(false);
  // The starting value is read at the first render only, from whatever is loaded by then. Without
  // data the own reviews are selected.
  const [selectedTab, setSelectedTab] = useState<number>(
    bnbComments?.reviewStatus === REVIEW_STATUS.PARTNER_ONLY ? REVIEW_STATUS.PARTNER_ONLY : REVIEW_STATUS.OV_ONLY,
  );
  const list = useRef<FlatListInstance>(null);

  // A page that failed before this screen opened has been told of already.
  const [toldErrorAt] = useState(errorUpdatedAt);
  // Passes false while there is nothing to tell, otherwise the time of the failure. A later
  // failure has another time, so it can be told apart from the one before.
  useWhenInFront(!!error && errorUpdatedAt !== toldErrorAt && errorUpdatedAt, () =>
    showAlert(t('alert.wording.unexpected_error')),
  );

  const isPartner = selectedTab === REVIEW_STATUS.PARTNER_ONLY;
  // Header and list read the same fields on either tab, since the partner view puts its values
  // under the usual names.
  const shown = isPartner && bnbComments ? toPartnerView(bnbComments) : bnbComments;

  // The counts come from bnbComments and not from shown, where numberOfReviews would be the
  // partners' number while their tab is selected.
  const tabs = [
    { code: REVIEW_STATUS.OV_ONLY, label: withCount(OWN_NAME, bnbComments?.numberOfReviews) },
    {
      code: REVIEW_STATUS.PARTNER_ONLY,
      label: withCount(t('view_review_partners_title'), bnbComments?.numberOfPartnerReviews),
    },
  ];

  function selectTab(code: number) {
    setSelectedTab(code);
    // Both tabs use one FlatList, which would otherwise keep the scroll offset of the tab just
    // left.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  return (
    <Wrapper>
      {!!isHalcyra && (
        <TabBar>
          {tabs.map(({ code, label }) => (
            <Tab
              key={code}
              testID={`review-tab-${code}`}
              selected={code === selectedTab}
              onPress={() => selectTab(code)}
            >
              <TabLabel selected={code === selectedTab}>{label}</TabLabel>
            </Tab>
          ))}
        </TabBar>
      )}
      <FlatList
        ref={list}
        testID="review-list"
        data={shown?.reviews ?? []}
        keyExtractor={(_, index) => `${selectedTab}-${index}`}
        renderItem={({ item, index }) => (
          <Item>
            {index > 0 && <Divider />}
            <CommentItem
              comment={item}
              showOriginal={showOriginal}
              showHostReply
              showReport={!isPartner}
              isPartner={isPartner}
            />
          </Item>
        )}
        ListHeaderComponent={
          <ListHeader
            bnbComments={shown}
            showOriginal={showOriginal}
            setShowOriginal={setShowOriginal}
            isPartner={isPartner}
          />
        }
        ListFooterComponent={<Footer>{!!isFetching && <DotLoading />}</Footer>}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.5}
      />
    </Wrapper>
  );
}

/**
 * A missing count and 0 both give the bare name; 12 gives "name (12)".
 */
const withCount = (name: string, count = 0) => (count > 0 ? `${name} (${count})` : name);

function toPartnerView(comments: BnbComments): BnbComments {
  // The spread must come first so that the partner fields replace the own ones. With 12 own and 3
  // partner reviews, numberOfReviews becomes 3 in the copy, while the record passed in keeps its
  // 12.
  return {
    ...comments,
    numberOfReviews: comments.numberOfPartnerReviews ?? 0,
    rate: comments.partnerRate,
    reviews: comments.partnerReviews ?? [],
  };
}
