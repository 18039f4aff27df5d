import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { CustomerInfoRecord } from '@/data/http';
import { getCustomerInfoUserName } from '@/features/travellers/blocks/customerInfo';
import { useMemberCustomerInfoList } from '@/features/travellers/blocks/useMemberCustomerInfo';
import {
  navigate,
  ROUTE_NAME_MAP,
  useIsFocused,
  useRouteParams,
  useSetRouteParams,
  useWhenInFront,
} from '@/navigation';
import { useListPlace } from '@/ui/useListPlace';
import { Avatar } from '@/ui/widgets/Avatar';
import { Button } from '@/ui/widgets/Button';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { Card, EmptyFooter, Footer, Gap, listStyle, Name, Page } from './MemberCustomerInfo.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The form of a traveller sends the guest back with these. */
    Passenger: { flashMessage?: string; needRefetch?: boolean };
  }
}

const TRAVELLER_LIMIT = 30;

/** A notice that comes while the screen still slides in is easily missed. */
const TRANSITION_MS = 350;

/** The travellers that the member keeps for the next booking. */
export function MemberCustomerInfo() {
  const { t } = useLocale();
  const { flashMessage, needRefetch } = useRouteParams(ROUTE_NAME_MAP.PASSENGER);
  const setRouteParams = useSetRouteParams();
  const isFocused = useIsFocused();
  const notices = useRef<FlashMessageHandle>(null);
  const list = useListPlace<CustomerInfoRecord>();
  const { data: travellers = [], isFetching, isLoadingError, refetch } = useMemberCustomerInfoList();

  const showNotice = useEffectEvent((message: string) => {
    notices.current?.showMessage({ message });
    setRouteParams({ flashMessage: undefined });
  });
  useEffect(() => {
    if (!isFocused || !flashMessage) return;
    const timer = setTimeout(() => showNotice(flashMessage), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isFocused, flashMessage]);

  useWhenInFront(needRefetch, () => {
    refetch();
    setRouteParams({ needRefetch: false });
  });

  function add() {
    if (travellers.length >= TRAVELLER_LIMIT) {
      notices.current?.showMessage({ message: t('customer_platform_flash_notice_reach_limit') });
      return;
    }
    ZuRivivere.logEvent('Passenger_Add');
    navigate(ROUTE_NAME_MAP.PASSENGER_FORM);
  }

  function edit(traveller: CustomerInfoRecord) {
    ZuRivivere.logEvent('Passenger_Edit');
    navigate(ROUTE_NAME_MAP.PASSENGER_FORM, {
      defaultForm: traveller,
      title: t('member_page_traveler_info_page_edit_traveler_title'),
    });
  }

  const addButton = (
    <Footer>
      <Button testID="traveller-add" size="large" isFluid icon={{ type: 'line', name: 'plus' }} onPress={add}>
        {t('member_page_traveler_info_btn_add')}
      </Button>
    </Footer>
  );

  function content() {
    if (isFetching) return <NativeLoading />;
    if (isLoadingError) return <LoadFailure onRetry={refetch} />;
    if (travellers.length === 0) {
      return (
        <>
          <NoResultPage
            image={require('../../../../assets/images/no_mapping_result.png')}
            title={t('member_page_traveler_info_page_no_data')}
            isSubTitleVisible={false}
          />
          <EmptyFooter>{addButton}</EmptyFooter>
        </>
      );
    }
    return (
      <FlashList
        ref={list}
        data={travellers}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={listStyle}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={addButton}
        renderItem={({ item: traveller }) => {
          const name = getCustomerInfoUserName(traveller);
          return (
            <Card testID={`traveller-${traveller.id}`} role="button" onPress={() => edit(traveller)}>
              <Avatar size="sm" name={name} />
              <Name>{name}</Name>
            </Card>
          );
        }}
      />
    );
  }

  return (
    <Page>
      {content()}
      <FlashMessageLayer ref={notices} bottom={16} />
    </Page>
  );
}
